// Reads what a person sees on the phone, and looks for the same faults as e2e/every-route does in the browser.
import {NO_VALUE, hasMessageId} from '../e2e/every-route/inspect'
import type {Box, Seen} from './engine/types'

export interface Shown {
  node: Seen
  /** The nearest view comes first. */
  around: Seen[]
}

/**
 * Paler views count as hidden. The buttons behind a row that can be swiped are nearly that pale: screen readers would
 * skip them if they had no opacity at all.
 */
const LEAST_OPACITY = 0.05

/** All views of the page in front, and of the dialogs and sheets on it. */
export function* listShown(nodes: Seen[], around: Seen[] = []): Generator<Shown> {
  for (const node of nodes) {
    if (node.props.display === 'none' || node.opacity < LEAST_OPACITY) continue
    yield {node, around}
    // The parts of a text belong to it and aren't listed.
    if (node.kind !== 'RCTText') yield* listShown(inFront(node), [node, ...around])
  }
}

/** Pages that are covered by another one stay in the tree, but aren't in front. */
export const inFront = ({kind, children}: Seen) =>
  kind === 'RNSScreenStack'
    ? children.filter((child) => child.kind === 'RNSScreen').slice(-1)
    : children.filter(({kind, props}) => kind !== 'RNSScreen' || props.activityState !== 0)

export const textOf = ({kind, props, children}: Seen): string =>
  kind === 'RCTRawText' ? String(props.text ?? '') : children.map(textOf).join('')

export const isText = ({kind}: Seen) => kind === 'RCTText'
export const isField = ({kind}: Seen) => /TextInput/.test(kind)

export const scrollsSideways = ({kind, props}: Seen) => kind.includes('Scroll') && props.flexDirection === 'row'

const wordsOf = (node: Seen) =>
  isText(node) ? textOf(node) : isField(node) ? String(node.props.text || (node.props.placeholder ?? '')) : ''

const HEADER_HEIGHT = 56
const isDrawing = ({kind}: Seen) => /Image|SvgView|TextInput|WebView|Video|Camera|Map/.test(kind)
const isFrame = ({props}: Seen) => /^(tablist|status)$/.test(props.role) || props.testID === 'bottom-bar'
const isWaiting = ({props}: Seen) =>
  (props.role === 'progressbar' && props.accessibilityValue?.now === undefined) || !!props.accessibilityState?.busy
export const isCovered = ({props}: Seen) =>
  props.importantForAccessibility === 'no-hide-descendants' || !!props.accessibilityElementsHidden

export function whereIs(tree: Seen[]) {
  const shown = Array.from(listShown(tree), ({node}) => node)
  const pages = shown.filter(({kind}) => kind === 'RNSScreen')
  return {
    /** A number that is higher for each page that is opened later. */
    page: Math.max(0, ...pages.map(({tag}) => tag)),
    /** The page's route, and those of the navigators around it. Tabs have no name. */
    routes: pages.flatMap(({props}) => (props.screenId ? [props.screenId.split('-')[0]] : [])),
    layers: shown.filter(({props}) => props.role === 'dialog').length,
  }
}

export interface Screen {
  width: number
  height: number
  /** The height of the status bar. */
  top: number
}

export function readScreen(tree: Seen[], {width, height, top}: Screen) {
  const shown = [...listShown(tree)]
  const isInSight = ({x, y, ...box}: Box) =>
    box.width * box.height > 0 && x < width && y < height && x + box.width > 0 && y + box.height > 0

  /**
   * Whether content may be wider than this view: it scrolls sideways, or is a card or a line that cuts its content off.
   */
  const holds = (node: Seen) =>
    node.kind.includes('Map') ||
    scrollsSideways(node) ||
    (node.props.overflow === 'hidden' && (node.box.width < width || node.box.height < height / 2))
  const sticksOut = ({node: {box}, around}: Shown) =>
    box.width > 0 && (box.x < -1 || box.x + box.width > width + 1) && !around.some(holds)
  const isPainted = ({node}: Shown) =>
    isDrawing(node) || !!wordsOf(node) || (isSeen(node.props.backgroundColor) && !!textOf(node))

  const texts = shown.map(({node}) => wordsOf(node)).filter(Boolean)
  const isBlank = !shown.some(
    ({node, around}) =>
      (wordsOf(node).trim() || isDrawing(node)) &&
      isInSight(node.box) &&
      node.box.y + node.box.height > top + HEADER_HEIGHT &&
      ![node, ...around].some(isFrame),
  )
  const isLoading = shown.some(
    ({node, around}) => isWaiting(node) && isInSight(node.box) && ![node, ...around].some(isCovered),
  )
  return {
    isUnfinished: isLoading || isBlank,
    faults: [
      ...(isLoading ? ['loads without end'] : isBlank ? ['blank'] : []),
      ...(shown.some(({node}) => node.props.testID === 'error-boundary') ? ['the error boundary'] : []),
      ...texts.filter((text) => NO_VALUE.test(text)).map((text) => `no value: "${text}"`),
      ...texts.filter(hasMessageId).map((text) => `a message's id: "${text}"`),
      ...shown
        .filter((one) => sticksOut(one) && isPainted(one))
        .map(({node}) => `wider than the phone: ${nameOf(node)}, from ${node.box.x} to ${node.box.x + node.box.width}`),
    ],
  }
}

export const isSeen = (colour: unknown) => typeof colour === 'number' && colour >>> 24 > 0

export const nameOf = (node: Seen) => {
  const name = String(node.props.accessibilityLabel ?? (wordsOf(node) || textOf(node))).trim()
  return name ? `"${name.slice(0, 30)}"` : node.kind.replace(/^RCT/, '')
}
