/** @jest-environment jsdom */
import {act, createElement} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
// @ts-expect-error: the library comes without types
import {createRoot} from 'react-dom/client'
import {tidyChildren} from './tidy'

// `tidyChildren` puts texts into elements of their own only where `isBrowser` is true. Jest moves
// this call above the imports, so `./tidy` gets the mock.
jest.mock('@/platform/system', () => ({system: {isBrowser: true}}))

/** Replaces each text by an element, as a browser does that translates the page. */
function translate(element: Element) {
  // `childNodes` is live, but each text is replaced by exactly one element, so the loop neither
  // skips a node nor meets one twice.
  for (const node of element.childNodes) {
    if (node instanceof Text) node.replaceWith(Object.assign(document.createElement('font'), {textContent: node.data}))
    else translate(node as Element)
  }
}

const Line = ({children}: PropsWithChildren) => <p>{tidyChildren(children)}</p>
const bold = (text: string) => <b>{text}</b>

// Each row gives the children of `Line` before and after the translation. `false` stands for a
// part that isn't drawn, and keeps the places of the others.
test.each<[what: string, before: ReactNode[], after: ReactNode[], drawn: string]>([
  ['a number', ['共', 2, '件'], ['共', 3, '件'], '共3件'],
  ['a text beside an element', ['¥', bold('40'), '.90'], ['¥', bold('41'), '.50'], '¥41.50'],
  ['a text that goes', ['共2件', ', 应付款: ', bold('¥8')], ['共2件', false, false], '共2件'],
  ['a text that comes', [false, '共2件'], ['已付款, ', '共2件'], '已付款, 共2件'],
  ['texts in a list', [['维生素C', '钙片'], '等'], [['钙片'], '等'], '钙片等'],
  ['texts in a fragment', [<>还剩{2}天</>], [<>还剩{1}天</>], '还剩1天'],
])('React still changes %s on a translated page', (_, before, after, drawn) => {
  const warn = jest.spyOn(console, 'error')
  const page = document.createElement('main')
  const root = createRoot(page)
  // The children are spread into separate arguments, as JSX does it. As one array, the bold
  // elements would need keys, and React would log an error.
  act(() => root.render(createElement(Line, null, ...before)))
  translate(page)
  // The page no longer holds the text nodes that React made, so this update has to work through
  // the elements around them.
  act(() => root.render(createElement(Line, null, ...after)))
  expect(page.textContent).toBe(drawn)
  // React also reports missing keys here, so this covers the keys that `wrapTexts` gives its
  // spans.
  expect(warn).not.toHaveBeenCalled()
})
