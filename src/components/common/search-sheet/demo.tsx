/*
 * Opens the search sheet from a button, once with the field alone and once with recent searches
 * below it.
 */
import {useState} from 'react'
import {SearchWords} from '@/components/common/search-words'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {SearchSheet} from '.'

/**
 * Returns a component instead of an element, since the open state needs a hook.
 */
const demo = (hasWords: boolean) =>
  function Demo() {
    const [visible, setVisible] = useState(false)
    const close = () => setVisible(false)
    // The field and the words share this, so either way of searching closes the sheet before the
    // toast shows.
    const search = (word: string) => {
      close()
      Toast.info(`“${word}”`)
    }
    return (
      <>
        <Button onPress={() => setVisible(true)}>搜索</Button>
        <SearchSheet visible={visible} placeholder="请输入内容" onSearch={search} onClose={close}>
          {hasWords && (
            <SearchWords
              suggestions={[]}
              history={{words: ['布洛芬', '维生素C', '电子血压计'], add: () => {}, clear: () => {}}}
              onSearch={search}
            />
          )}
        </SearchSheet>
      </>
    )
  }

export default {只有输入框: demo(false), 最近搜索: demo(true)} satisfies Demos
