/** @jest-environment jsdom */
import {RequestError} from '@/api/request'
import {sendNoted} from '.'

// The web module listens to the window, where the test fires its event.
jest.mock('@/platform/page-end', () => jest.requireActual('@/platform/page-end/index.web'))

test('a request that fails because people load the page again may still arrive', async () => {
  const note = jest.fn()
  const send = async () => {
    // The event has to come before the error, because `sendNoted` asks whether the page is ending
    // as soon as the request fails. Without it, such a quick failure would clear the note.
    window.dispatchEvent(new Event('beforeunload'))
    throw new RequestError('request.offline', '')
  }
  await expect(sendNoted(send, note)).rejects.toThrow()
  expect(note).toHaveBeenLastCalledWith(expect.any(Number))
})
