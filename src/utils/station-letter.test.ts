/*
 * Feeds letters with whole and cut-off JSON to `unpackLetter`, and checks both the merged message
 * and the template reader.
 */
import {unpackLetter} from './station-letter'

test('the title and the template values of a letter come from its content', () => {
  const content = JSON.stringify({
    title: '新评论',
    noticeTemplate: {noticeTemplateMapping: [{occupyName: 'POST_ID', value: '7'}]},
  })
  const {message, getTemplateValue} = unpackLetter({id: 1, title: '', content})
  expect(message).toMatchObject({id: 1, title: '新评论'})
  expect(getTemplateValue('POST_ID')).toBe('7')
  expect(getTemplateValue('NICK_NAME')).toBeUndefined()
})

test('a letter with a broken content still shows its title', () => {
  // The JSON breaks off, so the fallback `{}` is merged and overrides nothing: the letter's own
  // title remains.
  const {message, getTemplateValue} = unpackLetter({title: '通知', content: '{"noticeTemplate":'})
  expect(message.title).toBe('通知')
  expect(getTemplateValue('POST_ID')).toBeUndefined()
})
