// Lays the views out with Yoga, as phones do. Only views that React has changed are measured again. The width of a text
// is estimated from its letters.
import type {Node as YogaNode} from 'yoga-layout/load'
import type {Outside, ShadowNode, View} from './types'

/**
 * Pixels per point. Yoga rounds positions and sizes to whole pixels, which are thirds of a point.
 */
const SCALE = 3
const FONT_SIZE = 14
/**
 * The height of a line in font sizes, for texts without a `lineHeight`: 14 * 1.33 = 18.62 points.
 */
const LINE = 1.33

/** Styles whose values are constants in Yoga, and the first part of the constants' names. */
const CHOICES: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  boxSizing: 'BOX_SIZING',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
}
const PLAIN = /^(flex(Grow|Shrink|Basis)?|aspectRatio|(min|max)?(width|height))$/i
const GAPS: Record<string, string> = {gap: 'GUTTER_ALL', rowGap: 'GUTTER_ROW', columnGap: 'GUTTER_COLUMN'}
/**
 * From the end of a style's name to Yoga's edge. Ends that aren't listed, such as "Top" or
 * "Horizontal", already match Yoga's name in capitals.
 */
const EDGES: Record<string, string> = {
  '': 'ALL',
  Inline: 'HORIZONTAL',
  Block: 'VERTICAL',
  InlineStart: 'START',
  InlineEnd: 'END',
  BlockStart: 'TOP',
  BlockEnd: 'BOTTOM',
}

const isText = (kind: string) => kind === 'RCTText' || kind === 'RCTVirtualText'
/** The children of these views aren't laid out. */
const isLeaf = (kind: string) => kind === 'RCTText' || /TextInput|^RNSVGSvgView/.test(kind)

/**
 * Keeps a tree of Yoga nodes beside React's shadow nodes. `show` brings the tree up to date
 * through `place` and `update`, lets Yoga calculate, and then `read` copies the results into the
 * views' boxes. Yoga's nodes live outside the garbage collector, so each must be freed by `remove`
 * or `end`.
 */
export class Layout {
  private readonly config
  private readonly blank: YogaNode
  private readonly root: YogaNode
  /**
   * What was shown last: `place` compares new children with it, and `restyle` lays it out again.
   */
  private rootChildren: ShadowNode[] = []
  private readonly nodes = new Map<View, YogaNode>()

  constructor(
    private readonly yoga: Outside['yoga'],
    private readonly screen: Outside['size'],
    private readonly events: {appeared: (view: View) => void; moved: (view: View) => void},
  ) {
    this.config = yoga.Config.create()
    this.config.setPointScaleFactor(SCALE)
    this.config.setErrata(yoga.ERRATA_ALL) // React Native uses this setting too.
    // Never styled, so that `style` can copy Yoga's defaults from it.
    this.blank = yoga.Node.create(this.config)
    this.root = yoga.Node.create(this.config)
    this.root.setWidth(screen.width)
    this.root.setHeight(screen.height)
  }

  show(children: ShadowNode[]) {
    this.place(this.root, this.rootChildren, children)
    this.rootChildren = children
    this.root.calculateLayout(undefined, undefined)
    for (const child of children) this.read(child)
  }

  /** Changes a view's props without React, as native animations do. */
  restyle(node: ShadowNode, props: ShadowNode['props']) {
    // The node remains the same object, so `update` would skip it. That is why its style is set
    // here before the layout runs.
    node.props = props
    this.style(node)
    this.show(this.rootChildren)
  }

  end() {
    this.root.freeRecursive()
    // This node isn't part of the tree, so it has to be freed by itself. The config goes last, as
    // the nodes use it.
    this.blank.free()
    this.config.free()
  }

  private place(holder: YogaNode, before: ShadowNode[], children: ShadowNode[], parent?: View) {
    // The children come first, because this creates the Yoga nodes that are inserted below.
    for (const child of children) this.update(child, parent)
    const isSame = before.length === children.length && before.every(({view}, index) => view === children[index]!.view)
    if (isSame) return
    // If A, B, C becomes C, A, all three are taken out, only B is freed, and C and A go back in at
    // 0 and 1. Views that stay keep their Yoga node, and with it their style.
    const staying = new Set(children.map(({view}) => view))
    for (const {view} of before) {
      holder.removeChild(this.nodes.get(view)!)
      if (!staying.has(view)) this.remove(view)
    }
    children.forEach(({view}, index) => holder.insertChild(this.nodes.get(view)!, index))
  }

  private update(node: ShadowNode, parent?: View) {
    const {view, props, children} = node
    const before = view.shown
    // React makes a new node for whatever changes, up to the root. The same node therefore means
    // that nothing below it has changed either.
    if (before === node) return
    // Both links must be set before `style`, which looks at the parent's direction, and before
    // Yoga measures a text, which reads `shown`.
    view.shown = node
    view.parent = parent
    const own = this.nodes.get(view) ?? this.yoga.Node.create(this.config)
    this.nodes.set(view, own)
    if (before?.props !== props) this.style(node)
    if (!isLeaf(view.kind)) this.place(own, before?.children ?? [], children, view)
    else if (before && /Text/.test(view.kind)) own.markDirty()
    // Children appear before their parents, and all of them before the layout is calculated, so
    // the box isn't up to date yet.
    if (!before) this.events.appeared(view)
  }

  private remove(view: View) {
    const {shown} = view
    view.shown = undefined
    // Views within a leaf never got a Yoga node, so there is nothing to free and the lookup would
    // fail.
    if (!isLeaf(view.kind)) for (const child of shown!.children) this.remove(child.view)
    this.nodes.get(view)!.free()
    this.nodes.delete(view)
  }

  private read({view, children}: ShadowNode) {
    const own = this.nodes.get(view)!
    // Yoga marks the nodes that it has laid out again. Without the mark, the whole branch can be
    // skipped.
    if (!own.hasNewLayout()) return
    own.markLayoutSeen()
    const {left, top, width, height} = own.getComputedLayout()
    const {x, y, width: oldWidth, height: oldHeight} = view.box
    // A new calculation often gives the old result, and `moved` is meant for real changes only.
    if (left !== x || top !== y || width !== oldWidth || height !== oldHeight) {
      view.box = {x: left, y: top, width, height}
      this.events.moved(view)
    }
    if (!isLeaf(view.kind)) for (const child of children) this.read(child)
  }

  private style({view, props}: ShadowNode) {
    const {kind} = view
    const own = this.nodes.get(view)!
    // Starts from the defaults, so that a style that is no longer among the props doesn't linger.
    own.copyStyle(this.blank)
    // A modal covers the screen, whatever its props say.
    const given = kind === 'RCTModalHostView' ? {position: 'absolute', left: 0, top: 0, ...this.screen} : props
    for (const [name, value] of Object.entries(given)) this.set(own, name, value)
    // React Native's own Yoga is newer than this package. In a parent without a height, the package would count a view
    // that grows as zero points high, whatever its minimum.
    const isInRow = view.parent?.shown?.props.flexDirection?.startsWith('row')
    // The basis lies along the parent's direction. In a row it would turn the minimum height into
    // a width, so rows are left out.
    if ((props.flex > 0 || props.flexBasis === '0%') && props.minHeight && !isInRow) own.setFlexBasis(props.minHeight)
    if (kind === 'RNSScreenStackHeaderConfig') own.setDisplay(this.yoga.DISPLAY_NONE)
    // The function reads `shown` when it is called, so it sees later texts without being set
    // again.
    if (kind === 'RCTText') own.setMeasureFunc((width) => measureText(view.shown!, width))
    if (/TextInput/.test(kind)) {
      const height = props.lineHeight ?? (props.fontSize ?? FONT_SIZE) * LINE
      // Yoga passes NaN when the width has no limit. The field is then 100 points wide.
      own.setMeasureFunc((width) => ({width: Number.isNaN(width) ? 100 : width, height}))
    }
  }

  /**
   * Passes one style on to Yoga and ignores those that don't concern the layout.
   */
  private set(node: any, name: string, value: any) {
    const constants = this.yoga as unknown as Record<string, number>
    const setter = `set${name[0]!.toUpperCase()}${name.slice(1)}`
    // Numbers and percentages are sizes; "auto" is one only for the styles that Yoga accepts it
    // for.
    const isSize =
      typeof value === 'number'
        ? !Number.isNaN(value)
        : /^-?[\d.]+%$/.test(value) || (value === 'auto' && /^(width|height|flexBasis|margin.*)$/.test(name))
    if (CHOICES[name]) {
      // "space-between" for `justifyContent` becomes JUSTIFY_SPACE_BETWEEN. "nowrap" has no hyphen
      // to replace, so it is handled apart.
      const words = value === 'nowrap' ? 'NO_WRAP' : String(value).replace('-', '_').toUpperCase()
      const constant = constants[`${CHOICES[name]}_${words}`]
      if (constant === undefined) return
      // Yoga's `setPosition` sets the distance from an edge, so the kind of position needs another
      // setter.
      return node[name === 'position' ? 'setPositionType' : setter](constant)
    }
    if (!isSize) return // Values that phones refuse are reported by refused.ts.
    if (PLAIN.test(name)) return node[setter](value)
    if (GAPS[name]) return node.setGap(constants[GAPS[name]], value)
    // "marginTop" gives "margin" and "Top", and "insetInline" gives "inset" and "Inline". For
    // "left" the lookahead matches without taking a letter, so the kind is empty, but not
    // undefined, and the edge is "left". A plain "padding" has no edge and means all of them.
    const [, kind, edge] =
      /^(margin|padding)([A-Z]\w*)?$/.exec(name) ??
      /^(border)([A-Z]\w*)?Width$/.exec(name) ??
      /^(inset|(?=top|left|right|bottom|start|end))(\w*)$/.exec(name) ??
      []
    const constant = constants[`EDGE_${EDGES[edge ?? ''] ?? edge!.toUpperCase()}`]
    if (kind === undefined || constant === undefined) return
    if (kind === 'margin') node.setMargin(constant, value)
    else if (kind === 'padding') node.setPadding(constant, value)
    else if (kind === 'border') node.setBorder(constant, value)
    else node.setPosition(constant, value)
  }
}

/** A view within the text counts as a letter of its width. */
function* lettersOf({view, props, children}: ShadowNode, size: number): Generator<[letter: string, size: number]> {
  // A nested text without a font size of its own takes the one around it.
  const own = props.fontSize ?? size
  if (view.kind === 'RCTRawText') for (const letter of String(props.text ?? '')) yield [letter, own]
  else if (isText(view.kind)) for (const child of children) yield* lettersOf(child, own)
  else yield ['', Number(props.width) || own]
}

function widthOf(letter: string, size: number) {
  // At size 10, a Chinese character is 10 points wide, a narrow letter 2.6 and any other 5.6.
  if (!letter || /[\u2e80-\uffef]/.test(letter)) return size
  return size * (/[:;.,'!|il ]/.test(letter) ? 0.26 : 0.56)
}

/**
 * Fills line after line and breaks at any letter, not between words. With 50 points of room, seven
 * letters "a" of size 14 are 7.84 wide each: six make 47.04, and the seventh starts a second line.
 * The result is 48 wide and 2 * 18.62, rounded up to 38, high.
 */
function measureText(text: ShadowNode, room: number) {
  const limit = Number.isNaN(room) ? Infinity : room
  let x = 0
  let widest = 0
  let lines = 1
  let tallest = 0
  for (const [letter, size] of lettersOf(text, FONT_SIZE)) {
    const width = letter === '\n' ? 0 : widthOf(letter, size)
    // The half point keeps a tiny excess, as from rounding, from starting a new line.
    if (letter === '\n' || x + width > limit + 0.5) {
      lines++
      x = 0
    }
    x += width
    widest = Math.max(widest, x)
    tallest = Math.max(tallest, size)
  }
  // An empty text has no tallest letter, so it is as high as one line of the usual size.
  const {lineHeight = (tallest || FONT_SIZE) * LINE, numberOfLines} = text.props
  // A text that is cut off fills the room it has.
  if (numberOfLines && lines > numberOfLines) {
    lines = numberOfLines
    widest = limit
  }
  return {width: Math.ceil(Math.min(widest, limit)), height: Math.ceil(lines * lineHeight)}
}
