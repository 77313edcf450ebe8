/*
 * Checks which part of a late answer may go into a form, where the name and the number tell whom
 * it is about.
 */
import {pickUntouched} from './late-answer'

interface Person {
  name?: string | undefined
  number?: string
  mobile?: string
}

const answer: Person = {name: '周父', number: '31', mobile: '199'}

// Where `before` is left out, the form began empty, so a text in `now` counts as touched. That is
// why the third case leaves out the name, although it matches the answer.
test.each<{why: string; before?: Person; now: Person; part: Person | undefined}>([
  {why: 'an untouched form is filled', now: {name: ''}, part: answer},
  {why: 'what was typed meanwhile stays', now: {mobile: '188'}, part: {name: '周父', number: '31'}},
  {why: 'the same name brings the rest', now: {name: '周父'}, part: {number: '31', mobile: '199'}},
  {why: 'another name gets nothing', now: {name: '周青禾'}, part: undefined},
  {why: 'an emptied name gets nothing', before: {name: '周母'}, now: {name: ''}, part: undefined},
  {why: 'what stood there before is replaced', before: {name: '周母'}, now: {name: '周母'}, part: answer},
  {
    why: 'somebody who stood there before and was corrected stays',
    before: {name: '周母', mobile: '177'},
    now: {name: '周母', mobile: '188'},
    part: undefined,
  },
])('$why', ({before = {}, now, part}) =>
  expect(pickUntouched(answer, {now, before, about: ['name', 'number']})).toEqual(part),
)
