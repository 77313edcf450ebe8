/*
 * Shows `InfoRow` as plain facts, as rows with an arrow, alone, with switches and with texts that
 * are too long. `card` gives the rows the section they need, and `open` answers a press with a
 * toast in place of a page.
 */
import {useState} from 'react'
import type {ReactNode} from 'react'
import {Avatar} from '@/components/common/avatar'
import {Icon} from '@/components/common/icon'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {InfoRow} from '.'

const open = () => Toast.info('已按下')

const card = (rows: ReactNode, title?: string) => (
  <DemoPage>
    <Section title={title}>{rows}</Section>
  </DemoPage>
)

/**
 * The first two switches share one state, so a press on either moves both. The third is disabled
 * and gets no value.
 */
function Switches() {
  const [value, onChange] = useState(true)
  return card(
    <>
      <InfoRow label="健康豆" hint="每100健康豆可抵扣1元" value="-¥3.20" toggle={{value, onChange}} />
      <InfoRow
        label="个性化推荐"
        hint="关闭后，将不再根据您的浏览和购买记录向您推荐商品与内容"
        toggle={{value, onChange}}
      />
      <InfoRow label="佣金抵扣" hint="暂无可用佣金" toggle={{disabled: true}} />
    </>,
  )
}

export default {
  // The row with the value 0 still shows it, since `InfoRow` counts zero as a value.
  信息: () =>
    card(
      <>
        <InfoRow label="订单编号" value="SG2026061400012345" copy />
        <InfoRow label="创建时间" value="2026-06-14 09:41:07" />
        <InfoRow label="获得积分" value={0} />
        <InfoRow label="实付款" value="¥12999.00" valueStyle={{color: '#E72420', fontWeight: '600'}} />
      </>,
      '订单信息',
    ),
  // The third row has no value, so its placeholder shows. The fourth has neither, so its label
  // takes the free width.
  箭头: () =>
    card(
      <>
        <InfoRow label="头像" value={<Avatar size={40} />} onPress={open} />
        <InfoRow label="昵称" value="小满" onPress={open} />
        <InfoRow label="生日" placeholder="请选择" onPress={open} />
        <InfoRow label="收货地址" icon={<Icon type="address" size={20} />} onPress={open} />
      </>,
    ),
  只有一行: () => card(<InfoRow label="发票" value="不开发票" onPress={open} />),
  开关: Switches,
  // The row with `copy` but no value gets no copy button, as there is nothing to copy. The last
  // text is a plain string in a row without a press, so it goes through `ReadMoreText`.
  很长: () =>
    card(
      <>
        <InfoRow label="收货地址" value="上海市浦东新区花木街道康源路 478 号和悦广场 A 座 1202 室（请放前台）" />
        <InfoRow label="Transaction number" value="42000026061400012345678901234567" copy />
        <InfoRow label="Expected time of delivery to your door" value="Tomorrow 09:00 to 12:00" onPress={open} />
        <InfoRow label="物流单号" copy />
        <InfoRow label="备注" value={'麻烦放在门口的鞋柜上，不要按门铃，孩子在睡觉。'.repeat(8)} />
      </>,
    ),
} satisfies Demos
