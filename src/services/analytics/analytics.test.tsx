/*
 * Checks what `trackEvent` adds to an event before it reaches the mocked `sendEvent`, and when
 * `ExposeView` starts to watch its view. The session and the pressed element live in a module, so
 * they carry over from one test to the next.
 */
import {render, screen} from '@testing-library/react-native'
import {ExposeView, analyticsSession, trackEvent} from '.'
import {Text} from '@/kit/text'
import {sendEvent} from '@/platform/event-sender'
import {tracker} from '@/platform/tracker'
import {refresh} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'

jest.mock('@/platform/event-sender')
jest.mock('@/platform/tracker')
jest.mock('@/services/environment')

const MINUTE = 60_000
const sent = jest.mocked(sendEvent)
/**
 * The cast allows a record with `enableTrack` alone, the one field that `trackEvent` reads.
 */
const setTracking = (enableTrack: boolean) =>
  jest.mocked(getEnvAsync).mockResolvedValue({enableTrack} as Awaited<ReturnType<typeof getEnvAsync>>)

beforeEach(() => {
  jest.clearAllMocks()
  // Clearing the mocks drops their recorded calls but not their answers, so tracking is turned on
  // again here for each test.
  setTracking(true)
})

// Each event moves the end of the session. The one at 59 minutes moves it to 119, so 118 is still
// in time and moves it to 178, and 179 is too late.
test('a session ends after an hour without an event', () => {
  const start = Date.now()
  analyticsSession.updateSessionId(start)
  const {sessionId} = analyticsSession
  analyticsSession.updateSessionId(start + 59 * MINUTE)
  analyticsSession.updateSessionId(start + 118 * MINUTE)
  expect(analyticsSession.sessionId).toBe(sessionId)
  analyticsSession.updateSessionId(start + 179 * MINUTE)
  expect(analyticsSession.sessionId).not.toBe(sessionId)
})

test('an event says when it happened, in which session and on which visit to a page', async () => {
  // The test before leaves a session that ends 239 minutes after its start, so a clock 300 minutes
  // ahead is past that end. The fake clock also stands still, which lets the exact timestamp be
  // compared.
  jest.useFakeTimers({now: Date.now() + 300 * MINUTE})
  const {sessionId, sceneId} = analyticsSession
  await trackEvent({eventId: 'Um_Event_pageClick', args: {Um_Key_ElementInfo: '感冒药'}})
  // The event's own fields are spread over the stamp, so a time that the caller gives wins.
  await trackEvent({eventId: 'Um_Event_pageClick', args: {Um_Key_EventTimestamp: '1'}})
  const [first, second] = sent.mock.calls.map(([event]) => event.args)
  expect(first).toEqual({
    Um_Key_SceneID: sceneId,
    Um_Key_EventTimestamp: String(Date.now()),
    Um_Key_SessionID: sessionId,
    Um_Key_ElementInfo: '感冒药',
  })
  expect(second!.Um_Key_EventTimestamp).toBe('1')
  // The session had expired: the first event still belongs to it, the second to a new one.
  expect(second!.Um_Key_SessionID).not.toBe(sessionId)
  jest.useRealTimers()
})

test('an event from before the user was known is reported with their id', async () => {
  await refresh('isStarting', true)
  // The event waits while `isStarting` is true, and the user is read only after that. The empty id
  // matters: an event without this field would be sent without a user.
  const reported = trackEvent({eventId: 'Um_Event_PageView', args: {Um_Key_UserID: ''}})
  await refresh('user', {id: 5})
  await refresh('isStarting', false)
  await reported
  expect(sent.mock.calls.map(([{args}]) => args.Um_Key_UserID)).toEqual(['5'])
})

test('an environment without tracking sends no events', async () => {
  setTracking(false)
  await trackEvent({eventId: 'Um_Event_pageClick', args: {}})
  expect(sent).not.toHaveBeenCalled()
})

test('an empty record leaves the pressed element in place', () => {
  analyticsSession.updateElement({Um_Key_ElementInfo: '感冒药'})
  analyticsSession.updateElement({})
  expect(analyticsSession.element).toEqual({Um_Key_ElementInfo: '感冒药'})
  analyticsSession.clearElement()
  expect(analyticsSession.element).toEqual({})
})

test('a view reports that it was seen, and refuses to show without the name of its event', () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  const draw = (isExpose: boolean, name?: string) => (
    <ExposeView nativeID="card" isExpose={isExpose} exposeParams={{...(name && {Um_Event_Id: name}), Um_Key_Id: '1'}}>
      <Text>card</Text>
    </ExposeView>
  )
  render(draw(false))
  expect(screen.getByText('card')).toBeTruthy()
  expect(tracker.watch).not.toHaveBeenCalled()
  screen.rerender(draw(true, 'Um_Event_expose'))
  // This draw passes a new but equal record. The effect depends on the record's JSON text, so the
  // view isn't watched a second time.
  screen.rerender(draw(true, 'Um_Event_expose'))
  expect(tracker.watch).toHaveBeenCalledTimes(1)
  screen.rerender(draw(true))
  expect(screen.queryByText('card')).toBeNull()
  expect(log).toHaveBeenCalledWith('缺少事件名称')
})
