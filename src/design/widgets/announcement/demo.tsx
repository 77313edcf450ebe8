/*
 * Shows the announcement bar with two messages, with a single styled one, and with messages from a
 * launch schedule.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import {Announcement} from '.'

const show = (settings: object) => () => <Announcement {...demoProps(settings)} />

const message = [
  {content: '门店订单满49元免配送费', linkUrl: '/stores'},
  {content: '节日期间部分门店的营业时间有所调整，请以门店页面为准', backgroundColor: 'FFF2D9'},
]

/**
 * The second demo takes only the last message, whose text is long and may have to be cut to one
 * line.
 */
export default {
  两条: show({message, moreLink: '/health'}),
  一条: show({message: message.slice(1), fontSize: 13, fontColor: '#CC342C', fontWeight: 700}),
  投放计划: show({
    isLaunchSchedule: '1',
    launchScheduleId: 702,
    fontSize: 13,
    moreLink: '/health',
    moreLinkMarginRight: 12,
  }),
} satisfies Demos
