/*
 * Tests the checks that look for faults on a screen, without starting the app. Small trees of
 * views are written by hand and given to four checks, whose findings are joined in one list. A
 * tree with a planted fault must yield exactly that one, and a tree of harmless lookalikes must
 * yield none. This guards against checks that miss a fault as well as against those that report
 * too much.
 */
import {expect, test} from '@playwright/test'
import type {Seen} from './engine/types'
import {findRefused} from './refused'
import {readScreen} from './screen'
import {findUnreadableClock} from './status-bar'
import {findMissedPresses} from './touches'

const size = {width: 375, height: 812, top: 24}

/**
 * The box is given in the window's coordinates, also for children, since nothing here adds up the
 * parents' places. `onPress` moves from the props to a field of its own, where `Seen` has it.
 */
function view(kind: string, [x, y, width, height]: number[], props: Seen['props'] = {}, ...children: Seen[]): Seen {
  const {onPress, ...others} = props
  return {
    kind,
    tag: 0,
    props: others,
    opacity: 1,
    box: {x: x!, y: y!, width: width!, height: height!},
    onPress,
    children,
  }
}
const letters = (text: string) => view('RCTRawText', [0, 0, 0, 0], {text})
const text = (words: string, box = [12, 200, 100, 20], props = {}) => view('RCTText', box, props, letters(words))
/**
 * The text fills the same box as the button. Given props come last and can replace the defaults.
 */
const button = (name: string, box: number[], props = {}) =>
  view('RCTView', box, {accessible: true, onPress: '() => {}', ...props}, text(name, box))

/**
 * Stands beside planted views that would otherwise leave the page blank, which is a fault of its
 * own and would be reported as a second one.
 */
const TEXT = text('维生素C')
/**
 * Each entry starts with a part of the expected report. Its tree must contain no second fault,
 * however small.
 */
const planted: [fault: string, ...tree: Seen[]][] = [
  ['the error boundary', TEXT, view('RCTView', [0, 0, 375, 812], {testID: 'error-boundary'})],
  ['blank', view('RCTView', [0, 740, 375, 60], {testID: 'bottom-bar'}, text('新建地址', [12, 750, 100, 20]))],
  ['loads without end', TEXT, view('RCTView', [0, 300, 375, 20], {role: 'progressbar'})],
  ['no value', text('¥NaN')],
  ["a message's id", text('请common.loadFailed.retry')],
  ['wider than the phone', text('很宽', [300, 200, 100, 20])],
  ['a text outside of a Text', TEXT, view('RCTView', [0, 0, 375, 20], {}, letters('迷路'))],
  ['phones refuse width: "12px"', TEXT, view('RCTView', [0, 0, 12, 20], {width: '12px'})],
  ['phones refuse fontSize: "14"', text('大', undefined, {fontSize: '14'})],
  ['phones ignore aria-label', TEXT, view('RNMapsMarker', [0, 0, 12, 20], {'aria-label': '滨江店'})],
  ['flex beside flexBasis', TEXT, view('RCTView', [0, 0, 0, 20], {flex: 1, flexBasis: 'auto'})],
  ['a text without a size', TEXT, text('收货人', [12, 230, 0, 20])],
  ['a button without a size', TEXT, button('', [12, 230, 40, 0])],
  [
    'a press on "删除" meets "封面"',
    button('删除', [12, 230, 80, 40]),
    view('RCTView', [0, 200, 375, 200], {accessibilityLabel: '封面', backgroundColor: -1}),
  ],
  [
    'a press on "更多" meets nothing',
    TEXT,
    view('RCTView', [0, 300, 375, 20], {overflow: 'visible', pointerEvents: 'none'}, button('更多', [12, 300, 80, 20])),
  ],
  ['a press on "返回" meets the status bar', TEXT, button('返回', [12, 0, 44, 44])],
  ["the clock can't be read: it is dark", view('RNSScreen', [0, 0, 375, 812], {backgroundColor: 0xff1f2a2c}, TEXT)],
  [
    "the clock can't be read: it is light",
    view('RNSScreen', [0, 0, 375, 812], {backgroundColor: -1, statusBarStyle: 'light'}, TEXT),
  ],
]

const findFaults = (tree: Seen[]) => [
  ...readScreen(tree, size).faults,
  ...findRefused(tree),
  ...findMissedPresses(tree, size),
  ...findUnreadableClock(tree, size),
]

// The list must have exactly one entry, so the test fails if the fault is missed, and also if
// another is reported beside it.
for (const [index, [fault, ...tree]] of planted.entries()) {
  test(`planted fault ${index + 1}: ${fault}`, () => expect(findFaults(tree)).toEqual([expect.stringContaining(fault)]))
}

// Each view resembles a planted fault but has a reason to pass. The progress bar has a value, the
// text that starts at 400 on a phone 375 wide can be scrolled to, and the text "undefined" is
// hidden.
test('pages that only look faulty are not reported', () => {
  const tree = [
    TEXT,
    view('RCTView', [0, 230, 375, 4], {role: 'progressbar', accessibilityValue: {now: 30}}),
    view('RCTScrollView', [0, 240, 375, 40], {flexDirection: 'row'}, text('下一个', [400, 240, 80, 20])),
    view('RCTView', [0, 300, 100, 20], {flex: 1, flexGrow: 1, flexShrink: 1}),
    view('RCTView', [0, 0, 375, 812], {display: 'none'}, text('undefined')),
    view('RCTView', [0, 320, 375, 60], {zIndex: 1}, button('打开', [0, 320, 375, 60])),
    // This view comes later, but lies below the one with a `zIndex`.
    view('RCTView', [0, 320, 375, 60], {backgroundColor: -1}),
  ]
  expect(findFaults(tree)).toEqual([])
})
