/*
 * Shows the search bar in different states, each under a Chinese name. Most entries are fixed
 * props given to `bar`; `Reporting` instead writes out which handler was called last.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {SearchBar} from '.'

/**
 * Returns a component, not an element. The caller's props come after the placeholder and can
 * replace it.
 */
const bar = (props: ComponentProps<typeof SearchBar>) => () => <SearchBar placeholder="请输入病症关键字" {...props} />

function Reporting() {
  // The handlers share this text, so each call replaces the report before it.
  const [report, setReport] = useState('')
  return (
    <>
      <SearchBar
        placeholder="订单编号、商品名称"
        showCancelButton
        cancelText="取消"
        onChange={(text) => setReport(`输入：${text}`)}
        onSubmit={(text) => setReport(`搜索：${text}`)}
        onClear={() => setReport('已清空')}
        onCancel={() => setReport('已取消')}
      />
      <Text>{report}</Text>
    </>
  )
}

export default {
  空: bar({}),
  已填写: bar({defaultValue: '偏头痛'}),
  很长的文字: bar({defaultValue: '布洛芬缓释胶囊 0.3g×24粒 用于缓解轻至中度疼痛，如头痛、关节痛、偏头痛'}),
  取消按钮: Reporting,
  默认的取消按钮: bar({showCancelButton: true}),
  不可填写: bar({disabled: true, defaultValue: '偏头痛'}),
  没有图标: bar({searchIcon: false, clearIcon: false, defaultValue: '偏头痛'}),
  自己的图标: bar({searchIcon: <KitIcon name="store" size={20} />}),
} satisfies Demos
