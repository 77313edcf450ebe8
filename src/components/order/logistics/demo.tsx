/*
 * Shows the company card and the timeline in three states: with several entries, with one and with
 * none.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {ExpressCompany} from './express-company'
import {LogisticsTimeline} from './tracking-card'

/**
 * The newest entry stands first. Two of the four have no `signForStatus`.
 */
const nodes = [
  {signForStatus: '派送中', context: '快递员正在派送，请保持电话畅通', ftime: '2026-06-14 09:41:07'},
  {context: '快件已到达派送网点', ftime: '2026-06-14 07:12:30'},
  {
    context: '快件已离开上海分拨中心，下一站是浦东新区花木街道康源路营业部，预计今天上午送达',
    ftime: '2026-06-13 22:05:51',
  },
  {signForStatus: '已揽收', context: '快件已揽收', ftime: '2026-06-13 18:20:14'},
]

export default {
  在路上: () => (
    <DemoPage>
      <ExpressCompany name="松果速运" code="SG7310024458" />
      <LogisticsTimeline nodes={nodes} />
    </DemoPage>
  ),
  // `slice(-1)` keeps the last node, which is the oldest one, as for a parcel that has just been
  // picked up.
  刚发出: () => (
    <DemoPage>
      <LogisticsTimeline nodes={nodes.slice(-1)} title="运单跟踪" />
    </DemoPage>
  ),
  没有信息: () => (
    <DemoPage>
      <LogisticsTimeline nodes={[]} />
    </DemoPage>
  ),
} satisfies Demos
