// Finds pages on which the clock and the other texts of the status bar can't be read.
import type {Seen} from './engine/types'
import {listShown} from './screen'

const CLOCK_X = 40

/** Whether the page is dark behind the clock. Unknown for pictures, and behind the mask of a dialog. */
function isDarkAtTop(tree: Seen[], top: number) {
  let isDark: boolean | undefined
  for (const {node} of listShown(tree)) {
    const {kind, props, box} = node
    const isBehindClock = box.x <= CLOCK_X && box.x + box.width > CLOCK_X && box.y <= 0 && box.y + box.height >= top
    if (!isBehindClock) continue
    const colour = props.colors?.[0] ?? props.backgroundColor ?? 0 // A gradient has several `colors`.
    const [opacity, red, green, blue] = [24, 16, 8, 0].map((shift) => (colour >>> shift) & 255) as [number, ...number[]]
    if (opacity > 240) isDark = 0.3 * red! + 0.6 * green! + 0.1 * blue! < 128
    else if (opacity > 60 || /Image|Video|Camera|Map/.test(kind)) isDark = undefined
  }
  return isDark
}

/** An iPhone asks the screen in front for the colour of the texts. They are dark if it names none. */
export function findUnreadableClock(tree: Seen[], {top}: {top: number}) {
  const screen = [...listShown(tree)].findLast(({node}) => node.kind === 'RNSScreen')
  const isDark = isDarkAtTop(tree, top)
  if (!screen || isDark === undefined) return []
  const {statusBarStyle = 'dark'} = screen.node.props
  return statusBarStyle === (isDark ? 'light' : 'dark') ? [] : [`the clock can't be read: it is ${statusBarStyle}`]
}
