/*
 * Shows recent and popular words while there are no suggestions, and then suggestions alone.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {SearchWords} from '.'

const words = ['布洛芬', '维生素C', '电子血压计', '复方氨酚烷胺胶囊 维生素C泡腾片 医用外科口罩 电子体温计 碘伏棉签']

const demo = (suggestions: string[]) => () => (
  <DemoPage height={240}>
    <SearchWords
      suggestions={suggestions}
      history={{words, add: () => {}, clear: () => {}}}
      hotWords={['退烧药', '口罩', '鱼油']}
      onSearch={(word) => Toast.info(word)}
    />
  </DemoPage>
)

/**
 * Both demos have the same history, but in the second the suggestions hide it.
 */
export default {最近和热门: demo([]), 建议: demo(words)} satisfies Demos
