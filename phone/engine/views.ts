// The native side of React's renderer. It shows the views, measures them and sends their events.
import type {Animations} from './animations'
import type {Clock} from './clock'
import {Layout} from './layout'
import type {Box, Outside, Seen, ShadowNode, View} from './types'

/**
 * `uiManager` offers these to React under names such as `unstable_DiscreteEventPriority`, and
 * `tell` sets one of them while an event runs.
 */
const PRIORITY = {Discrete: 1, Continuous: 2, Default: 3, Idle: 4}
/** What the browser's DOM answers for a node within another one. */
const CONTAINED = 20
/**
 * New views start with this very object, and it answers for views that aren't shown. A box must
 * therefore be replaced, never changed in place.
 */
const NOWHERE: Box = {x: 0, y: 0, width: 0, height: 0}

type Measured = (...numbers: number[]) => void
type Node = ShadowNode | null | undefined

/** React removes a prop by setting it to null. */
function change(props: ShadowNode['props'], changes: object | null) {
  // Works on a copy, because the older state may still be on the screen.
  const changed = {...props}
  for (const [name, value] of Object.entries(changes ?? {})) {
    // Null and undefined both remove the prop, while 0, false and an empty text are kept as
    // values.
    if ((value ?? undefined) === undefined) delete changed[name]
    else changed[name] = value
  }
  return changed
}

/** The source code that a press runs: the component's own handler, and those of the components around it. */
function handlersOf(fiber: any) {
  const handlers: string[] = []
  // Climbs from the native component to the next native one, whose type is a string. Handlers
  // further out belong to other views. The innermost handler comes first.
  for (let up = fiber.return; up && typeof up.type !== 'string'; up = up.return) {
    if (up.memoizedProps?.onPress) handlers.push(String(up.memoizedProps.onPress))
  }
  return handlers.join()
}

/** On iPhones, the control to refresh a list stands before the list's content. */
const contentOf = (node: Node) => node?.view.shown?.children.at(-1)?.view.box

/**
 * React builds trees of states through `uiManager` and hands over a finished one with
 * `completeRoot`. The layout then works on that tree, and `look`, `find` and the measuring
 * functions read the boxes from its views. Events go the other way, through `tell` to the handler
 * that React registered. A view is shared by all clones of its state, so its box and scroll
 * position outlast a commit.
 */
export class Views {
  private roots: ShadowNode[] = []
  private readonly layout: Layout
  /**
   * Does nothing until React calls `registerEventHandler`, so earlier events are lost.
   */
  private dispatch: (handle: unknown, event: string, payload: object) => void = () => {}
  private priority = PRIORITY.Default
  commits = 0

  constructor(
    private readonly clock: Clock,
    private readonly animations: Animations,
    {yoga, size}: Outside,
    /** Lets some views send events as soon as they appear. */
    appeared: (view: View, tell: (event: string, payload?: object) => void) => void,
  ) {
    // Both kinds of events wait for the clock, so that none is sent from inside the layout's own
    // call. The `topLayout` event reads the box when it is sent, and thus tells the latest place
    // if the view moved again meanwhile.
    this.layout = new Layout(yoga, size, {
      appeared: (view) => clock.later(() => appeared(view, (event, payload) => this.tell(view, event, payload))),
      moved: (view) => {
        if (view.shown!.props.onLayout) clock.later(() => this.tell(view, 'topLayout', {layout: view.box}))
      },
    })
  }

  /**
   * Sends an event to React at once. React may ask for the current priority while it handles the
   * event, hence the priority is set around the call. Restoring the former value, even after an
   * error, keeps an event sent from within a handler from changing the outer one's priority.
   */
  tell(view: View, event: string, payload: object = {}, priority = PRIORITY.Discrete) {
    const before = this.priority
    this.priority = priority
    try {
      // React hears of the end of a touch even if the view is gone. Without it, React would ignore the next press.
      this.dispatch(view.shown ? view.handle : null, event, {target: view.tag, ...payload})
    } finally {
      this.priority = before
    }
  }

  private show(children: ShadowNode[]) {
    this.commits++
    this.roots = children
    this.layout.show(children)
  }

  end = () => this.layout.end()

  /** Only the app scrolls here, never a finger. */
  private scroll(view: View, {x, y}: {x: number; y: number}) {
    // Without content there is nowhere to scroll, and no event is sent.
    const content = contentOf(view.shown)
    if (!content) return
    const {width, height} = view.box
    const within = (value: number, most: number) => Math.max(0, Math.min(value, most))
    // Keeps the position within the content. With content 2000 high in a box of 700, `scrollToEnd`
    // asks for Infinity and gets 1300. If the content is shorter than the box, the limit is
    // negative and the result is 0.
    view.scrolled = {x: within(x, content.width - width), y: within(y, content.height - height)}
    const event = {
      contentOffset: view.scrolled,
      contentSize: {width: content.width, height: content.height},
      layoutMeasurement: {width, height},
      contentInset: {top: 0, left: 0, right: 0, bottom: 0},
      zoomScale: 1,
      responderIgnoreScroll: true, // Without this, React would take the scroll for a finger's, and end a press.
    }
    // The position has changed already, so a measurement before these events sees the new one.
    this.clock.later(() => {
      this.tell(view, 'topScroll', event, PRIORITY.Continuous)
      this.tell(view, 'topMomentumScrollEnd', event)
    })
  }

  /** The view's place within the window, or where it would be if nothing had been scrolled. */
  private boxOf(node: Node, isScrolled = true): Box | undefined {
    // A box is relative to its parent, so the parents' places are added up and their scrolling
    // taken off. A view at 100 in a list that stands at 50 and is scrolled by 30 is at 120, or at
    // 150 if `isScrolled` is false. The view's own scrolling doesn't count, as it moves just the
    // children. Animations are left out too, unlike in `look`.
    if (!node?.view.shown) return undefined
    let {x, y} = node.view.box
    for (let up = node.view.parent; up; up = up.parent) {
      x += up.box.x
      y += up.box.y
      if (!isScrolled) continue
      x -= up.scrolled.x
      y -= up.scrolled.y
    }
    return {...node.view.box, x, y}
  }

  look = () => this.roots.map((root) => this.see(root, {x: 0, y: 0}))

  /**
   * Goes from the root down and passes each view's place on to its children. `inner` includes the
   * animation's shift, so children move along with an animated parent, and takes off the
   * scrolling, which leaves the view itself in place.
   */
  private see({view, props, children}: ShadowNode, from: {x: number; y: number}): Seen {
    const moved = this.animations.of(view.tag, props)
    const x = from.x + view.box.x + moved.x
    const y = from.y + view.box.y + moved.y
    const inner = {x: x - view.scrolled.x, y: y - view.scrolled.y}
    return {
      kind: view.kind,
      tag: view.tag,
      props,
      lang: view.handle?.memoizedProps?.lang,
      opacity: moved.opacity,
      box: {...view.box, x, y},
      onPress: props.onClick && handlersOf(view.handle),
      children: children.map((child) => this.see(child, inner)),
    }
  }

  /**
   * Searches the last committed tree in depth. A view that has left it isn't found, even if its
   * tag was valid before.
   */
  find(tag: number, among = this.roots): View | undefined {
    for (const {view, children} of among) {
      const found = view.tag === tag ? view : this.find(tag, children)
      if (found) return found
    }
    return undefined
  }

  /**
   * Touches the middle of the view, which must be on the screen: `boxOf` gives undefined for
   * others, and this would throw. A view of 100 by 40 at 10, 20 is touched at 60, 40 in the
   * window, and at 50, 20 within itself.
   */
  press(view: View) {
    const {x, y, width, height} = this.boxOf(view.shown)!
    const touch = {
      identifier: 1,
      target: view.tag,
      pageX: x + width / 2,
      pageY: y + height / 2,
      locationX: width / 2,
      locationY: height / 2,
      force: 1,
    }
    // `touches` lists the fingers still on the screen: one at the start, none at the end. The
    // finger that changed is named both times.
    const tell = (event: string, touches: object[]) => {
      const changed = {...touch, timestamp: this.clock.now}
      this.tell(view, event, {...changed, touches, targetTouches: touches, changedTouches: [changed]})
    }
    tell('topTouchStart', [touch])
    // The finger lifts 60 ms later, at the place it first touched, even if the view has moved or
    // gone by then.
    this.clock.start(() => tell('topTouchEnd', []), 60)
  }

  /**
   * Scrolling jumps straight to its goal, as further arguments are ignored. A command with another
   * name does nothing.
   */
  private command(view: View, name: string, [x, y]: number[]) {
    if (name === 'scrollTo') this.scroll(view, {x: x!, y: y!})
    if (name === 'scrollToEnd') this.scroll(view, {x: Infinity, y: Infinity})
    if (name === 'focus') this.clock.later(() => this.tell(view, 'topFocus'))
    if (name === 'blur') this.clock.later(() => this.tell(view, 'topBlur'))
  }

  /** These functions serve both React's renderer and the handles of views. */
  private readonly measuring = {
    // Gives the place within the parent first and the place within the window last, with the size
    // between them.
    measure: (node: Node, done: Measured) => {
      const {x, y, width, height} = this.boxOf(node) ?? NOWHERE
      const own = node?.view.box ?? NOWHERE
      done(own.x, own.y, width, height, x, y)
    },
    measureInWindow: (node: Node, done: Measured) => {
      const {x, y, width, height} = this.boxOf(node) ?? NOWHERE
      done(x, y, width, height)
    },
    // Leaves scrolling out of both places, so a row 900 below the top of its list stays at 900
    // however far the list is scrolled.
    measureLayout: (node: Node, other: Node, failed: () => void, done: Measured) => {
      const box = this.boxOf(node, false)
      const base = this.boxOf(other, false)
      if (!box || !base) return failed()
      return done(box.x - base.x, box.y - base.y, box.width, box.height)
    },
    // Changes the state on the screen without a commit of React's, so `commits` doesn't count it.
    setNativeProps: ({view}: ShadowNode, props: object) => {
      if (view.shown) this.layout.restyle(view.shown, change(view.shown.props, props))
    },
    getBoundingClientRect: (node: Node) => {
      const {x, y, width, height} = this.boxOf(node) ?? NOWHERE
      return [x, y, width, height]
    },
    compareDocumentPosition: (node: Node, other: Node) => {
      // Looks for `node` among the parents of `other`. The DOM adds 16 for "contained by" and 4
      // for "following", hence 20. Any other relation gives 0 here.
      for (let up = other?.view.parent; up; up = up.parent) if (up === node?.view) return CONTAINED
      return 0
    },
  }

  /** React's renderer finds this as a global variable. */
  readonly uiManager = {
    ...this.measuring,
    createNode: (tag: number, kind: string, _root: number, props: object | null, handle: unknown): ShadowNode => {
      const view = {tag, kind, handle, box: NOWHERE, scrolled: {x: 0, y: 0}}
      return {view, props: change({}, props), children: []}
    },
    // The list of children is copied too, or `appendChild` on the clone would also add to the
    // original.
    cloneNode: (node: ShadowNode): ShadowNode => ({...node, children: [...node.children]}),
    cloneNodeWithNewChildren: (node: ShadowNode, children: ShadowNode[] = []): ShadowNode => ({...node, children}),
    cloneNodeWithNewProps: (node: ShadowNode, props: object): ShadowNode => ({
      ...node,
      props: change(node.props, props),
      children: [...node.children],
    }),
    // React may call this with the props alone, without the children before them.
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, ...given: [props: object] | [ShadowNode[], props: object]) => {
      // With the props alone, the clone starts without children, and React appends them
      // afterwards.
      const [children, props] = given.length === 1 ? [[], ...given] : given
      return {...node, props: change(node.props, props), children}
    },
    appendChild: (parent: ShadowNode, child: ShadowNode) => {
      parent.children.push(child)
      return parent
    },
    createChildSet: (): ShadowNode[] => [],
    appendChildToSet: (set: ShadowNode[], child: ShadowNode) => void set.push(child),
    completeRoot: (_root: number, children: ShadowNode[]) => this.show(children),
    registerEventHandler: (handler: typeof this.dispatch) => void (this.dispatch = handler),
    // Nothing is animated, but `done` is still called, in case the app waits for it.
    configureNextLayoutAnimation: (_: object, done?: () => void) => done && this.clock.later(done),
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.find(tag)?.shown,
    findNodeAtPoint: (_node: Node, _x: number, _y: number, done: (found: null) => void) => done(null),
    dispatchCommand: ({view}: ShadowNode, name: string, args: number[]) => this.command(view, name, args),
    ...Object.fromEntries(Object.entries(PRIORITY).map(([name, value]) => [`unstable_${name}EventPriority`, value])),
    unstable_getCurrentEventPriority: () => this.priority,
  }

  /** The native module behind a view's handle, which offers functions of the browser's DOM. */
  readonly dom = {
    ...this.measuring,
    getChildNodes: (node: Node) => node?.view.shown?.children.map(({view}) => view.handle) ?? [],
    getParentNode: (node: Node) => node?.view.parent?.handle,
    isConnected: (node: Node) => !!node?.view.shown,
    getBorderWidth: () => [0, 0, 0, 0],
    getInnerSize: (node: Node) => [node?.view.box.width ?? 0, node?.view.box.height ?? 0],
    getScrollPosition: (node: Node) => [node?.view.scrolled.x ?? 0, node?.view.scrolled.y ?? 0],
    getScrollSize: (node: Node) => {
      const {width, height} = contentOf(node) ?? NOWHERE
      return [width, height]
    },
    getTagName: (node: Node) => `RN:${node?.view.kind}`,
    getTextContent: () => '',
    // The top comes before the left, so y stands before x.
    getOffset: (node: Node) => [node?.view.parent?.handle, node?.view.box.y ?? 0, node?.view.box.x ?? 0],
    hasPointerCapture: () => false,
    setPointerCapture() {},
    releasePointerCapture() {},
    linkRootNode: () => ({}),
  }
}
