/** @jest-environment node */
import {visitor} from '../visitor'

test('a room is featured from ten minutes into a session, until it is over', async () => {
  const ask = visitor()
  const onAir = async () => (await ask('POST /api/live/streaming/general')).data
  expect(await onAir()).toBeNull()
  await ask('POST /sandbox/clock', {seconds: 600})
  const {outNo, feedsImg} = await onAir()
  expect(outNo).toBe('6001')
  expect((await ask(`GET ${feedsImg}`)).text).toMatch(/^<svg/)
  await ask('POST /sandbox/clock', {seconds: 7 * 3600})
  expect(await onAir()).toBeNull()
})
