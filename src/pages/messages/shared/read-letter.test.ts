/*
 * Feeds `readLetter` with plain text, nothing, and JSON whose fields have right and wrong types,
 * to check that a title remains in each case.
 */
import {readLetter} from './read-letter'

test.each([
  {content: '您的包裹已发出', title: '发货提醒', text: undefined, leadsOn: false},
  {content: null, title: '发货提醒', text: undefined, leadsOn: false},
  {
    content: '{"title":null,"targetUrl":null,"noticeTemplate":null}',
    title: '发货提醒',
    text: undefined,
    leadsOn: false,
  },
  {
    content: '{"title":{},"targetUrl":5,"noticeTemplate":{"content":5,"noticeTemplateMapping":[null]}}',
    title: '发货提醒',
    text: undefined,
    leadsOn: false,
  },
  {
    content: '{"title":"已发货","targetUrl":"/about","noticeTemplate":{"content":"<p>包裹&amp;<b>赠品</b></p>"}}',
    title: '已发货',
    text: '包裹&amp;赠品',
    leadsOn: true,
  },
])('the letter $content is readable, and opens something: $leadsOn', ({content, title, text, leadsOn}) => {
  const letter = readLetter({id: 1, title: '发货提醒', content})
  // Each unusable field falls back on its own. Just the tags are removed from the text, so `&amp;`
  // stays as it is.
  expect(letter).toMatchObject({title, text})
  expect(!!letter.open).toBe(leadsOn)
})
