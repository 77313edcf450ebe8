/** @jest-environment node */
import {visitor} from '../visitor'

test('a live room is featured ten minutes after a session begins, until the room closes', async () => {
  const ask = visitor()
  const onAir = async () => (await ask('POST /api/live/streaming/general')).data
  // With no room to feature, the data is null, not an empty object.
  expect(await onAir()).toBeNull()
  // Both steps add up: the room is featured at 600 seconds, and seven hours after that it is no
  // longer on air.
  await ask('POST /sandbox/clock', {seconds: 600})
  const {outNo, feedsImg} = await onAir()
  expect(outNo).toBe('6001')
  // The poster is a path that the sandbox answers itself, with an SVG drawing.
  expect((await ask(`GET ${feedsImg}`)).text).toMatch(/^<svg/)
  await ask('POST /sandbox/clock', {seconds: 7 * 3600})
  expect(await onAir()).toBeNull()
})

test('rooms are found by name and by host, those on air first', async () => {
  const ask = visitor()
  const find = async (searchWord: string) => {
    const {data} = await ask('POST /api/live/streaming/list-by-time', {searchWord})
    return data.data.map(({id}: {id: number}) => id)
  }
  // The first word is the name of a host and finds two rooms, the second is part of a room's
  // title. An empty word leaves out nothing.
  expect(await find('林药师')).toEqual([1, 7])
  expect(await find('血压')).toEqual([2])
  expect(await find('')).toEqual([5, 1, 2, 6, 3, 4, 7])
})

test('the link to a live room opens it in WeChat, which leads to its goods', async () => {
  const ask = visitor()
  // URLSearchParams encodes the inner roomId=6002, so its equals sign can't be taken for part of
  // the outer query.
  const page = new URLSearchParams({path: 'package/pages/live-list/index', query: 'roomId=6002', ver: '1'})
  const {data: url} = await ask(`GET /api/distribute/shop/scheme?${page}`)
  const {question} = await ask('POST /sandbox/apps', {app: 'weixin', payload: {url}})
  expect(question).toMatchObject({title: '微信 · 在家怎样测血压', text: '周药师，直播还没有开始'})
  const {value: choice} = question.choices[0]
  expect(choice).toMatch(/^\/items\/\d+\/\d+$/)
  // The same link is opened twice: without a reply the app asks its question, and with the chosen
  // value it returns the link to follow.
  expect(await ask('POST /sandbox/apps', {app: 'weixin', payload: {url}, reply: {choice}})).toMatchObject({
    link: choice,
  })
})
