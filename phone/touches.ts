// Finds the view that gets a touch. A phone differs from a browser in two ways. It leaves out views that draw nothing,
// so a `zIndex` competes with other neighbours. And on Android a view gets no touch outside of its parents.
import type {Box, Seen} from './engine/types'
import {inFront, isCovered, isSeen, listShown, nameOf} from './screen'
import type {Screen} from './screen'

interface Mounted {
  node: Seen
  children: Mounted[]
}

const hasBorder = (props: Seen['props']) =>
  Object.keys(props).some((name) => /^border\w*Width$/.test(name) && props[name] > 0)

/** These are React Native's own rules, from ViewShadowNode.cpp. */
function mountingOf({kind, props, opacity}: Seen) {
  if (kind !== 'RCTView') return {holdsChildren: true, isMounted: true}
  const holdsChildren =
    props.collapsable === false ||
    /^(none|box-only)$/.test(props.pointerEvents) ||
    !!props.nativeID ||
    !!props.accessible ||
    opacity !== 1 ||
    !!props.transform ||
    props.zIndex !== undefined ||
    /^(hidden|scroll)$/.test(props.overflow) ||
    !!props.elevation ||
    isSeen(props.shadowColor) ||
    !!props.filter ||
    !/^(auto|undefined)$/.test(props.importantForAccessibility) ||
    !!props.accessibilityElementsHidden ||
    Object.keys(props).some((name) => /ShouldSet|^onPointer|^onClick/.test(name) && props[name])
  const isMounted =
    holdsChildren ||
    isSeen(props.backgroundColor) ||
    hasBorder(props) ||
    !!props.testID ||
    !!props.boxShadow ||
    !!props.focusable
  return {holdsChildren, isMounted}
}

/** Returns the views that exist on a real phone, the topmost last. */
function mount(node: Seen): Mounted {
  const found: Mounted[] = []
  const collect = (parent: Seen) => {
    for (const child of inFront(parent)) {
      if (child.props.display === 'none') continue
      const {holdsChildren, isMounted} = mountingOf(child)
      if (isMounted) found.push(holdsChildren ? mount(child) : {node: child, children: []})
      if (!holdsChildren) collect(child)
    }
  }
  if (node.kind !== 'RCTText') collect(node)
  const orderOf = ({node: {props}}: Mounted) => props.zIndex ?? 0
  return {node, children: found.sort((a, b) => orderOf(a) - orderOf(b))}
}

const cuts = ({kind, props}: Seen) => /^(hidden|scroll)$/.test(props.overflow) || /Scroll/.test(kind)

function isWithin({props, box}: Seen, x: number, y: number) {
  const by = (side: string) => (typeof props.hitSlop === 'number' ? props.hitSlop : (props.hitSlop?.[side] ?? 0))
  return (
    x >= box.x - by('left') &&
    x < box.x + box.width + by('right') &&
    y >= box.y - by('top') &&
    y < box.y + box.height + by('bottom')
  )
}

/** These are Android's rules, from TouchTargetHelper.kt. */
function findTouched({node, children}: Mounted, x: number, y: number): Seen | undefined {
  const {pointerEvents = 'auto'} = node.props
  if (pointerEvents === 'none') return undefined
  const isHit = isWithin(node, x, y)
  if (pointerEvents !== 'box-only' && (isHit || !cuts(node))) {
    for (const child of children.toReversed()) {
      const found = findTouched(child, x, y)
      if (found) return found
    }
  }
  return isHit && pointerEvents !== 'box-none' ? node : undefined
}

const contains = (node: Seen, wanted: Seen): boolean =>
  node === wanted || node.children.some((child) => contains(child, wanted))

function cut(box: Box, by: Box): Box {
  const x = Math.max(box.x, by.x)
  const y = Math.max(box.y, by.y)
  return {
    x,
    y,
    width: Math.min(box.x + box.width, by.x + by.width) - x,
    height: Math.min(box.y + box.height, by.y + by.height) - y,
  }
}

/** Finds buttons that don't get a press on their middle, because another view or the status bar does. */
export function findMissedPresses(tree: Seen[], {top, ...size}: Screen) {
  const screen = {x: 0, y: 0, ...size}
  const root = mount({
    kind: 'root',
    tag: 0,
    props: {pointerEvents: 'box-none'},
    opacity: 1,
    box: screen,
    children: tree,
  })
  return [...listShown(tree)].flatMap(({node, around}) => {
    const isBelowDialog = [node, ...around].some(isCovered)
    const isMask = !node.children.length // The view darkens the page behind a sheet, and the sheet lies on its middle.
    if (node.onPress === undefined || isBelowDialog || isMask) return []
    const {x, y, width, height} = around
      .filter(cuts)
      .reduce((box, holder) => cut(box, holder.box), cut(node.box, screen))
    if (width <= 2 || height <= 2) return []
    // Lists may scroll behind the status bar.
    if (y + height / 2 < top && !around.some(({kind}) => /Scroll/.test(kind))) {
      return [`a press on ${nameOf(node)} meets the status bar`]
    }
    const touched = findTouched(root, x + width / 2, y + height / 2)
    if (touched && contains(node, touched)) return []
    return [`a press on ${nameOf(node)} meets ${touched ? nameOf(touched) : 'nothing'}`]
  })
}
