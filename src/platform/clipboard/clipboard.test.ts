/** @jest-environment jsdom */
import {copyText} from './index.web'

let copied: string
const allowing = {writeText: async (text: string) => void (copied = text)}
const refusing = {writeText: () => Promise.reject(new Error('Not allowed'))}
/**
 * Plays the browser's copy command. It reads the text area while that still stands in the
 * document, and throws if there is none.
 */
const copySelected = () => {
  copied = document.querySelector('textarea')!.value
  return true
}

/**
 * Empties `copied` first, so that the result of an earlier row can't make a later one pass.
 */
const copyWith = (clipboard: object | undefined, execCommand: () => boolean) => {
  copied = ''
  Object.assign(navigator, {clipboard})
  Object.assign(document, {execCommand})
  return copyText('6901234567892')
}

// In the first row the old command answers false, so only `navigator.clipboard` can bring the
// text. In the second, reading `writeText` of undefined throws, which leads to the text area just
// as a refusal does.
test.each([
  {browser: 'of today', clipboard: allowing, execCommand: () => false},
  {browser: 'on a page over plain http', clipboard: undefined, execCommand: copySelected},
  {browser: 'inside another app', clipboard: refusing, execCommand: copySelected},
])('a browser $browser copies', async ({clipboard, execCommand}) => {
  await copyWith(clipboard, execCommand)
  expect(copied).toBe('6901234567892')
})

test('copying fails if the browser refuses it', () =>
  expect(copyWith(refusing, () => false)).rejects.toMatchObject({reason: 'failed'}))
