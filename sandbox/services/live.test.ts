/** @jest-environment node */
import {visitor} from '../visitor'

test('the room on air follows the clock', async () => {
  const ask = visitor()
  const onAir = async () => (await ask('POST /api/live/streaming/general')).data
  const {outNo, feedsImg} = await onAir()
  expect(outNo).toBe('6001')
  expect((await ask(`GET ${feedsImg}`)).text).toMatch(/^<svg/)
  await ask('POST /sandbox/clock', {seconds: 7 * 3600})
  expect(await onAir()).toBeNull()
})
