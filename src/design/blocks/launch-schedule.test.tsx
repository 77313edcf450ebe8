/*
 * Runs the same tests on two widgets that can show a launch schedule, a group of pictures and an
 * announcement. The sandbox holds the schedules, and the texts tell the sources apart: 自己的 comes
 * from the widget's own settings, 计划的 from the schedule. Events are caught at the event sender, so
 * the tests see what would have been sent.
 */
import {screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {tracker} from '@/platform/tracker'
import {getEnvAsync} from '@/services/environment'
import {mobiles, press, visitOtherApp} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))
// Forgets the recorded calls, or one test's events would count in the next.
afterEach(jest.clearAllMocks)

const link = '/items/301/10101'
/**
 * Schedule 8 has no entries. Schedule 9 has a list for each of the two widgets.
 */
const launchSchedules = [
  {id: 8},
  {id: 9, imageList: [{title: '计划的', linkUrl: link}], newsList: [{content: '计划的', linkUrl: link}]},
]
/**
 * Keeps only the events with the component type that `scheduleArgs` sets.
 */
const reported = () =>
  jest.mocked(sendEvent).mock.calls.flatMap(([event]) => (event.args.Um_Key_ComponentType === '投放模块' ? event : []))

describe.each([
  {key: 'image-group', own: {imageType: 'single', imageItems: [{title: '自己的', link}]}, more: {}},
  {key: 'announcement', own: {message: [{content: '自己的', linkUrl: link}]}, more: {Um_Key_SalePrice: ''}},
])('$key', ({key, own, more}) => {
  // Opens the widget with its own entries plus the given settings, and then acts as if it had been
  // seen.
  async function open(settings: object, isFailing = false) {
    const watch = jest.spyOn(tracker, 'watch')
    const page = await openWidget(
      key,
      {...own, ...settings},
      {
        as: mobiles.shopper,
        async before(sandbox) {
          Object.assign(await getEnvAsync(), {enableTrack: true})
          await sandbox.setData({launchSchedules})
          if (isFailing) await sandbox.trouble('*/placementPlan/info', {does: 'fail'})
        },
      },
    )
    // Calls the callbacks that were handed to the tracker, in place of a real scroll into view.
    for (const [, onSeen] of watch.mock.calls) onSeen()
    return page
  }

  test('shows its schedule, and reports that it was seen and pressed', async () => {
    const {shown} = await open({isLaunchSchedule: '1', launchScheduleId: 9})
    await press('计划的')
    expect(shown().name).toBe('ItemDetail')
    // The number 9 of the settings is reported as the text '9'.
    const args = {Um_Key_UserID: '90001', Um_Key_launchPlanID: '9', Um_Key_PageName: '试排'}
    expect(reported()).toMatchObject([
      {eventId: 'Um_Event_PageExposure', args},
      {eventId: 'Um_Event_pageClick', args: {...args, ...more, Um_Key_TargetUrl: link, Um_key_ShopID: ''}},
    ])
  })

  test('shows the new schedule after a night', async () => {
    const {sandbox} = await open({isLaunchSchedule: '1', launchScheduleId: 9})
    const now = [{title: '新的', content: '新的', linkUrl: link}]
    await sandbox.setData({launchSchedules: [{id: 9, imageList: now, newsList: now}]})
    // Eight hours, well beyond the half hour for which an answer is kept.
    await visitOtherApp(8 * 60 * 60_000)
    expect(screen.getByText('新的')).toBeOnTheScreen()
  })

  // The id alone doesn't switch the schedule on.
  test('without a schedule, sends no request and reports nothing', async () => {
    const {sent} = await open({launchScheduleId: 9})
    await press('自己的')
    expect([...sent('*/placementPlan/info'), ...reported()]).toEqual([])
  })

  // An empty schedule still replaces the widget's own entries, while a failed one leaves them in
  // place.
  test('is empty with an empty schedule, and shows its own settings if the schedule fails', async () => {
    await open({isLaunchSchedule: '1', launchScheduleId: 8})
    expect(screen.queryByText('自己的')).toBeNull()
    await open({isLaunchSchedule: '1', launchScheduleId: 9}, true)
    expect(screen.getByText('自己的')).toBeOnTheScreen()
  })
})
