import {getLaunchSchedule} from '@/api/mirb'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {trackEvent} from '@/services/analytics'
import {useCommonData} from '@/services/common-data'

export interface ScheduleSettings {
  /** "1": the widget shows what its launch schedule holds, in place of what the operator typed in. */
  isLaunchSchedule: string
  launchScheduleId: number | string
}

/** What every analytics event of a launch schedule says. */
export const scheduleArgs = (launchScheduleId?: number | string, pageName = '') => ({
  Um_Key_ComponentType: '投放模块',
  Um_Key_ElementInfo: '',
  Um_Key_launchPlanID: String(launchScheduleId ?? ''),
  Um_Key_PageName: pageName,
})

const NO_GOODS = {Um_Key_GoodsID: '', Um_key_ShopID: '', Um_Key_ActivityPrice: ''}

/** The launch schedule of a widget. One that has none asks nothing and reports nothing. */
export function useLaunchSchedule(widget: DesignWidgetProps<ScheduleSettings>) {
  const {id, designContext, currentPageName, currentUrl = ''} = widget
  const {isLaunchSchedule, launchScheduleId} = designContext
  const isScheduled = String(isLaunchSchedule) === '1'
  const {data, isPending} = useAnswer(isScheduled ? getLaunchSchedule : null, {launchScheduleId}, {once: true})
  const {user} = useCommonData()
  const args = {...scheduleArgs(launchScheduleId, currentPageName), Um_Key_UserID: String(user.id ?? '')}

  return {
    /** None until it has come: so long, and after a failure, the widget shows its own settings. */
    plan: data === null ? {} : data,
    isPending,
    /** The props of the widget's `ExposeView`. */
    exposure: {nativeID: id, isExpose: isScheduled, exposeParams: {Um_Event_Id: 'Um_Event_PageExposure', ...args}},
    reportPress(link: string, more?: Record<string, string>) {
      if (!isScheduled) return
      const target = {Um_Key_TargetUrl: link, Um_Key_Url: currentUrl}
      void trackEvent({eventId: 'Um_Event_pageClick', args: {...args, ...target, ...NO_GOODS, ...more}})
    },
  }
}
