/*
 * Shows the search field empty, with a long text, in the header's place and with a cancel button.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {SearchField} from '.'

/**
 * Returns a component with these arguments fixed, so each entry below gets its own.
 */
const demo = (text?: string, isHeader?: boolean, onCancel?: () => void) => () => (
  <DemoPage>
    <SearchField
      placeholder="请输入内容"
      defaultValue={text}
      isHeader={isHeader}
      onCancel={onCancel}
      onSearch={(keyword) => Toast.info(`“${keyword}”`)}
    />
  </DemoPage>
)

export default {
  空: demo(),
  很长: demo('复方氨酚烷胺胶囊 维生素C泡腾片 医用外科口罩 电子体温计'),
  代替页头: demo(undefined, true),
  取消: demo('口罩', false, () => Toast.info('取消')),
} satisfies Demos
