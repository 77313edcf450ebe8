/*
 * Draws a row of buttons above a screen of fixed height that holds the demo's content. Some
 * buttons search through `onSearch`, others post a request that concerns the next search.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {post} from '@/api/endpoint'
import {Button} from '@/kit/button'
import {createStyle} from '@/utils/style'

const postTrouble = post<void, object>('/sandbox/trouble', {quiet: true, ignoreJudgeSuccess: true})
/**
 * `trouble` is spread last, so it could also replace `path` or `times`. A failed post is
 * swallowed, which avoids an unhandled rejection.
 */
const spoilNext = (trouble: object) =>
  postTrouble({path: '/api/item/search/front-item', times: 1, ...trouble}).catch(() => {})

const styles = createStyle({
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 12},
  screen: {height: 480, backgroundColor: '$colorBackground'},
})

/**
 * For demos: buttons that search for products, and a screen below them. Each button brings up another state of the
 * search.
 */
export function SearchDemo({onSearch, children}: PropsWithChildren<{onSearch: (keyword?: string) => void}>) {
  // The first three search at once. The last two don't call `onSearch`, so a search has to follow
  // them.
  const buttons = {
    全部: () => onSearch(),
    营养: () => onSearch('营养'),
    雨伞: () => onSearch('雨伞'),
    下一次失败: () => spoilNext({does: 'fail'}),
    下一次很慢: () => spoilNext({does: 'slow', ms: 2000}),
  }
  return (
    <View>
      <View style={styles.buttons}>
        {Object.entries(buttons).map(([name, onPress]) => (
          <Button key={name} size="small" onPress={onPress}>
            {name}
          </Button>
        ))}
      </View>
      <View style={styles.screen}>{children}</View>
    </View>
  )
}
