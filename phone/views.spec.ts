/*
 * Builds a small tree of a list through the engine's `uiManager`, scrolls it to its end by
 * command, and reads the position back through `dom`.
 */
import {expect, test} from '@playwright/test'
import {Animations} from './engine/animations'
import {Clock} from './engine/clock'
import type {Outside, ShadowNode} from './engine/types'
import {Views} from './engine/views'

test('the app can scroll a list that has a refresh control, which comes first on iPhones', async () => {
  const {loadYoga} = await import('yoga-layout/load')
  const clock = new Clock(0, () => {})
  const outside = {yoga: await loadYoga(), size: {width: 375, height: 812}} as Outside
  const {uiManager, dom} = new Views(clock, new Animations(clock), outside, () => {})
  // `reduce` hands each result of `appendChild` on as the next parent, so children are attached in
  // the order given.
  const view = (kind: string, props: object, ...children: ShadowNode[]) =>
    children.reduce(uiManager.appendChild, uiManager.createNode(1, kind, 1, props, null))

  const content = view('RCTScrollContentView', {height: 2000})
  // The content is the second child here, so code that takes the first would measure the wrong
  // view.
  const list = view('RCTScrollView', {height: 600, overflow: 'scroll'}, view('PullToRefreshView', {}), content)
  uiManager.completeRoot(1, [list])
  uiManager.dispatchCommand(list, 'scrollToEnd', [])
  // The content's 2000 less the list's 600 leaves 1400 to scroll.
  expect(dom.getScrollPosition(list)).toEqual([0, 1400])
})
