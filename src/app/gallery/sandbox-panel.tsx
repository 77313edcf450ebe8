/*
 * Shows the hot search words as a small example of loading, failing and refreshing, with buttons
 * that ask the sandbox to spoil the next answer. A press first posts the trouble and then fetches
 * the words again, so its effect shows up in the same panel. Words that came earlier stay visible
 * when a later fetch fails.
 */
import {View} from 'react-native'
import {Button} from '@/kit/button'
import {post} from '@/api/endpoint'
import {postApiItemSearchHotWord} from '@/api/item/search'
import {useAnswer} from '@/hooks/use-answer'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {styles} from './style'

const query = {pageNo: 1, pageSize: 10, key: '', status: 'ENABLE'} as const

/**
 * The timeout puts an end to the wait for an answer that never comes, so that the panel can show
 * the failure and a retry button.
 */
const getHotWords = () => postApiItemSearchHotWord(query, {timeout: 8000})

const postTrouble = post<void, object>('/sandbox/trouble', {quiet: true, ignoreJudgeSuccess: true})

/** The app asks twice for an answer that got lost. */
const troubles = {
  出错: {does: 'fail'},
  '不是 JSON': {does: 'no-json', times: 2},
  很慢: {does: 'slow', ms: 2000},
  一直不来: {does: 'hang'},
}

export function SandboxPanel() {
  const {data, isError, isLoading, refetch} = useAnswer(getHotWords)

  // The trouble is spread after the defaults, so its own values win. "不是 JSON" sends times: 2 in
  // place of 1, while "很慢" keeps times: 1 and adds ms: 2000.
  const spoilNextAnswer = async (trouble: object) => {
    // Only the sandbox knows this request. With another backend it fails, which doesn't matter.
    await postTrouble({path: '/api/item/search/hot-word', times: 1, ...trouble}).catch(() => {})
    // Fetching waits until the post has settled, or the words could be answered before the trouble
    // is set.
    await refetch()
  }

  return (
    <View style={[styles.card, styles.panel]}>
      <View style={styles.panelTitle}>
        <Text style={styles.heading} role="heading">
          大家在搜
        </Text>
        {isLoading ? <Loading size={20} /> : <Button onPress={refetch}>{isError ? '重试' : '刷新'}</Button>}
      </View>
      {isError && (
        <Text style={styles.reason} role="alert">
          {data ? '没有更新，先显示上次的内容' : '没有加载成功'}
        </Text>
      )}
      {data?.data && (
        <View style={styles.chips} role="list">
          {data.data.map(({key}) => (
            <Text key={key} style={styles.word} role="listitem">
              {key}
            </Text>
          ))}
        </View>
      )}
      <Text style={styles.note}>如果下一次答复：</Text>
      <View style={styles.chips}>
        {Object.entries(troubles).map(([name, trouble]) => (
          <Button key={name} style={styles.choice} onPress={() => spoilNextAnswer(trouble)}>
            {name}
          </Button>
        ))}
      </View>
    </View>
  )
}
