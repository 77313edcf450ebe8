import {debounce} from 'es-toolkit/function/debounce'

const SLACK = 6 // The number of points by which the hand may move the mouse during a press.
const VIDEO_CONTROLS_HEIGHT = 64
// Safari before version 26.2 doesn't report the end of scrolling. What hasn't moved for this time has stopped.
const REST_MS = 100

const SIDEWAYS = {pointer: 'clientX', offset: 'scrollLeft', edge: 'left', findPlace: findItem} as const
const UPRIGHT = {pointer: 'clientY', offset: 'scrollTop', edge: 'top', findPlace: findRow} as const

type Axis = typeof SIDEWAYS | typeof UPRIGHT

const refuse = (event: Event) => {
  event.stopPropagation()
  event.preventDefault()
}

/** Ends the last drag, even if its view is still gliding. Until then the view doesn't snap. */
let snapAgain = () => {}

/** Lets a mouse drag what scrolls sideways and the wheels of a picker, as a finger would. */
export function dragWithMouse() {
  // If the mouse moves during a press, Firefox would drag a picture or a link out of the page, and the press is lost. In
  // other browsers a style in public/index.html prevents this. If react-native-web got the event, it would end a swipe.
  window.addEventListener('dragstart', refuse, {capture: true})
  window.addEventListener('pointerdown', (event) => {
    snapAgain()
    const view = event.pointerType === 'mouse' && event.button === 0 && findView(event)
    if (view) follow(view, isWheel(view) ? UPRIGHT : SIDEWAYS, event)
  })
}

const isWheel = (view: Element) => getComputedStyle(view).scrollSnapType === 'y mandatory'

function findView({target, clientY}: PointerEvent) {
  if (!(target instanceof Element) || target.closest('input, textarea')) return null
  if (target instanceof HTMLVideoElement && clientY > target.getBoundingClientRect().bottom - VIDEO_CONTROLS_HEIGHT)
    return null
  for (let view: Element | null = target; view; view = view.parentElement) {
    if (isWheel(view)) return view as HTMLElement
    const isWider = view instanceof HTMLElement && view.scrollWidth > view.clientWidth
    if (isWider && /auto|scroll/.test(getComputedStyle(view).overflowX)) return view as HTMLElement
  }
  return null
}

function follow(view: HTMLElement, {pointer, offset, edge, findPlace}: Axis, press: PointerEvent) {
  const start = view[offset]
  const snapping = view.style.scrollSnapType
  const {signal, end} = listener()
  let isDragged = false

  window.addEventListener('selectstart', refuse, {signal})
  window.addEventListener(
    'pointermove',
    (move) => {
      const way = press[pointer] - move[pointer]
      isDragged ||= Math.abs(way) > SLACK
      if (!isDragged) return
      view.style.scrollSnapType = 'none'
      view[offset] = start + way
    },
    {signal},
  )
  const release = () => {
    end()
    if (!isDragged) return
    ignoreClick()
    const place = findPlace(view, start)
    const gliding = listener()
    snapAgain = () => {
      gliding.end()
      view.style.scrollSnapType = snapping
    }
    if (place === undefined || Math.abs(place - view[offset]) < 1) return snapAgain()
    const rest = debounce(snapAgain, REST_MS, gliding)
    view.addEventListener('scroll', rest, gliding)
    rest()
    view.scroll({[edge]: place, behavior: 'smooth'}) // React Native replaces `scrollTo` by its own.
  }
  window.addEventListener('pointerup', release, {signal})
  window.addEventListener('pointercancel', release, {signal})
}

function listener() {
  const controller = new AbortController()
  return {signal: controller.signal, end: () => controller.abort()}
}

/** At the end of a drag the browser sends a click to the element under the mouse. */
function ignoreClick() {
  const {signal, end} = listener()
  window.addEventListener('click', refuse, {signal, capture: true})
  setTimeout(end)
}

function findRow(wheel: HTMLElement) {
  const height = wheel.firstElementChild?.firstElementChild?.clientHeight
  return height ? Math.round(wheel.scrollTop / height) * height : undefined
}

/** Even a short drag leads to the next item. */
function findItem(view: HTMLElement, start: number) {
  const now = view.scrollLeft
  const places = [...(view.firstElementChild?.children ?? [])].flatMap((item) => {
    const align = getComputedStyle(item).scrollSnapAlign
    if (!(item instanceof HTMLElement) || align === 'none') return []
    return item.offsetLeft - (align === 'center' ? (view.clientWidth - item.offsetWidth) / 2 : 0)
  })
  // Places are rounded, so the item where the drag began may seem half a point away.
  const isFurther = (place: number) => (place - start) * Math.sign(now - start) > 1
  const further = places.filter(isFurther)
  return (further.length ? further : places).sort((a, b) => Math.abs(a - now) - Math.abs(b - now))[0]
}
