// Finds what a browser accepts and a phone refuses.
import type {Seen} from './engine/types'
import {isText, listShown, nameOf, textOf} from './screen'

const SIZE =
  /^((min|max)?(width|height)|flexBasis|top|left|right|bottom|start|end|inset\w*|(margin|padding)\w*|(row|column)?gap)$/i
const NUMBER =
  /^(flex(Grow|Shrink)?|fontSize|lineHeight|letterSpacing|opacity|zIndex|elevation|border\w*Width|numberOfLines)$/
const WORD = /^-?[a-z]+(-[a-z]+)*$/
const WORDS =
  /^(position|display|overflow|textAlign|fontStyle|borderStyle|flexDirection|flexWrap|align(Items|Self|Content)|justifyContent|pointerEvents|resizeMode)$/

function isRefused(name: string, value: unknown) {
  if (Number.isNaN(value)) return true
  if (SIZE.test(name)) return typeof value !== 'number' && !/^(-?[\d.]+%|auto)$/.test(String(value))
  if (NUMBER.test(name)) return typeof value !== 'number'
  return WORDS.test(name) && !WORD.test(String(value))
}

/** With `flex` beside one of its parts, such as `flexBasis`, a browser takes the later one. A phone doesn't. */
function findOverlaid({flex, ...props}: Seen['props']) {
  if (typeof flex !== 'number') return []
  const implied = {flexGrow: flex, flexShrink: 1, flexBasis: 0}
  return Object.entries(implied).flatMap(([part, value]) =>
    props[part] === undefined || props[part] === value ? [] : [part],
  )
}

function* faultsOf(node: Seen) {
  const {kind, props, box} = node
  if (kind === 'RCTRawText') yield `a text outside of a Text: "${props.text}"`
  if (/^(RNSVG|RNSScreenStackHeaderConfig)/.test(kind)) return // Drawings and headers have attributes of their own.
  for (const [name, value] of Object.entries(props)) {
    if (isRefused(name, value)) yield `phones refuse ${name}: ${JSON.stringify(value) ?? value}`
  }
  // Native views know only `accessibilityLabel`. React Native's own components replace `aria-label` by it, except lists.
  if (props['aria-label'] && !props.accessibilityLabel && !kind.includes('Scroll')) yield 'phones ignore aria-label'
  const overlaid = findOverlaid(props)
  if (overlaid.length) yield `flex beside ${overlaid.join(' and ')}`
  const isEmpty = box.width < 1 || box.height < 1
  if (isEmpty && isText(node) && textOf(node).trim()) yield 'a text without a size'
  if (isEmpty && node.onPress !== undefined) yield 'a button without a size'
}

export const findRefused = (tree: Seen[]) =>
  [...listShown(tree)].flatMap(({node, around}) =>
    Array.from(faultsOf(node), (fault) => `${fault}, at ${nearestNameOf(node, around)}`),
  )

const nearestNameOf = (node: Seen, around: Seen[]) => {
  const named = [node, ...around].find((one) => nameOf(one).startsWith('"'))
  return named ? nameOf(named) : node.kind
}
