/*
 * Lets a widget show a launch schedule in place of its own entries. The hook requests the schedule
 * and returns it with the arguments for reporting that the widget was seen, and a function that
 * reports a press. All of it rests on one switch: without it there is no request and no report.
 */
import {getLaunchSchedule} from '@/api/mirb'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {trackEvent} from '@/services/analytics'
import {useCommonData} from '@/services/common-data'

export interface ScheduleSettings {
  /** "1" if the widget shows its launch schedule in place of the operator's own entries. */
  isLaunchSchedule: string
  launchScheduleId: number | string
}

export const scheduleArgs = (launchScheduleId?: number | string, pageName = '') => ({
  Um_Key_ComponentType: '投放模块',
  Um_Key_ElementInfo: '',
  Um_Key_launchPlanID: String(launchScheduleId ?? ''),
  Um_Key_PageName: pageName,
})

const NO_GOODS = {Um_Key_GoodsID: '', Um_key_ShopID: '', Um_Key_ActivityPrice: ''}

export function useLaunchSchedule(widget: DesignWidgetProps<ScheduleSettings>) {
  const {id, designContext, currentPageName, currentUrl = ''} = widget
  const {isLaunchSchedule, launchScheduleId} = designContext
  // Accepts the number 1 as well as the text.
  const isScheduled = String(isLaunchSchedule) === '1'
  // With null in place of an endpoint, no request is sent.
  const endpoint = isScheduled ? getLaunchSchedule : null
  const {data, isPending} = useAnswer(endpoint, {launchScheduleId}, {once: 'half-hourly'})
  const {user} = useCommonData()
  const args = {...scheduleArgs(launchScheduleId, currentPageName), Um_Key_UserID: String(user.id ?? '')}

  // An answer of null becomes an empty plan, because undefined would bring back the widget's own
  // entries.
  return {
    /** Undefined until the schedule has come, and after a failure. Meanwhile the widget shows its own settings. */
    plan: data === null ? {} : data,
    isPending,
    exposure: {nativeID: id, isExpose: isScheduled, exposeParams: {Um_Event_Id: 'Um_Event_PageExposure', ...args}},
    reportPress(link: string, more?: Record<string, string>) {
      if (!isScheduled) return
      const target = {Um_Key_TargetUrl: link, Um_Key_Url: currentUrl}
      // `more` is spread last, so a widget can replace the empty fields of NO_GOODS.
      void trackEvent({eventId: 'Um_Event_pageClick', args: {...args, ...target, ...NO_GOODS, ...more}})
    },
  }
}
