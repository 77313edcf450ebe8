/*
 * Tests how the browser's `position` gets a place from the person's answers, which `answer` queues
 * for a fake asker. The steps of the first test depend on their order, because the permission and
 * earlier answers carry over to the next call.
 */
import {setAsker} from '../ask-person'
import {hasOtherApps} from '../other-apps'
import {permissions} from '../permissions/index.web'
import {position} from './index.web'

jest.mock('../other-apps', () => ({hasOtherApps: jest.fn(() => true)}))
jest.useFakeTimers()

const asker = jest.fn()
setAsker(asker)
const answer = (choice: string) => asker.mockResolvedValueOnce({choice, fields: {}})
const locate = () => position.locate().then(({city}) => city)

test('the app locates without a question at its start; later the person can choose another place', async () => {
  answer('allow')
  // The one question is about the permission. The place itself comes without asking, and both
  // calls get it.
  expect(await Promise.all([locate(), locate()])).toEqual(['上海市', '上海市'])
  expect(asker).toHaveBeenCalledTimes(1)

  jest.advanceTimersByTime(10_000)
  answer('440106')
  expect(await Promise.all([locate(), locate()])).toEqual(['广州市', '广州市'])
  expect(asker).toHaveBeenCalledTimes(2)

  jest.advanceTimersByTime(10_000)
  answer('failed')
  await expect(locate()).rejects.toMatchObject({reason: 'failed'})
  // The clock doesn't move after the failure, yet the next call asks again.
  answer('440106')
  expect(await locate()).toBe('广州市')
  expect(asker).toHaveBeenCalledTimes(4)

  jest.advanceTimersByTime(10_000)
  answer('denied')
  await expect(locate()).rejects.toMatchObject({reason: 'denied'})
  // Choosing "denied" also takes back the permission that was granted at the start.
  expect(await permissions.isGranted('location')).toBe(false)
})

test('without the sandbox nobody is placed anywhere, and the person isn’t asked', async () => {
  jest.mocked(hasOtherApps).mockReturnValueOnce(false)
  // Forgets the calls of the test before, which would otherwise break the last expectation.
  asker.mockClear()
  await expect(locate()).rejects.toMatchObject({reason: 'unavailable'})
  expect(asker).not.toHaveBeenCalled()
})
