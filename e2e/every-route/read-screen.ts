// Both functions run in the browser, so they can't use anything outside themselves.

declare global {
  interface Window {
    brokenPictures: string[]
  }
}

/**
 * Notes pictures that fail to load. It must begin before the page does, because the app replaces such a picture at
 * once.
 */
export function watchPictures() {
  window.brokenPictures = []
  const note = ({target}: Event) => {
    if (target instanceof HTMLImageElement && target.getAttribute('src')) window.brokenPictures.push(target.src)
  }
  addEventListener('error', note, true)
  // React Native's own images load outside of the document and are drawn as backgrounds.
  window.Image = class extends Image {
    constructor(...size: [number?, number?]) {
      super(...size)
      this.addEventListener('error', note)
    }
  }
}

export async function readScreen() {
  await new Promise(requestAnimationFrame)
  const HEADER_HEIGHT = 56
  const DRAWN = 'img, svg, video, canvas, iframe, input, textarea'
  const {clientWidth: width, clientHeight: height} = document.documentElement

  const elements = [...document.body.querySelectorAll('*:not(svg *)')].filter((element) =>
    element.checkVisibility({visibilityProperty: true}),
  )
  const boxOf = (element: Element) => element.getBoundingClientRect()
  const isInSight = (element: Element) => {
    const box = boxOf(element)
    return box.width * box.height > 0 && box.bottom > 0 && box.top < height && box.right > 0 && box.left < width
  }
  const textOf = (element: Element) => {
    const isField = element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement
    if (isField) return element.value || element.placeholder
    const parts = [...element.childNodes].filter((node) => node instanceof Text)
    return parts.map(({data}) => data).join('')
  }

  /** A header, a tab bar, a bar of buttons or a toast doesn't count as content. */
  const isContent = (element: Element) =>
    (textOf(element).trim() || element.matches(DRAWN)) &&
    isInSight(element) &&
    boxOf(element).bottom > HEADER_HEIGHT &&
    !element.closest('[role=tablist], [data-testid=bottom-bar], [role=status]')

  /**
   * Whether an element may be wider than the screen: it is in a row that scrolls sideways, or in a card or a line that
   * cuts it off. Being cut off at the page's own edge doesn't count.
   */
  function isHeld(holder: Element | null): boolean {
    if (!holder) return false
    if (holder.matches('.map')) return true // A map draws more than it shows.
    const {overflowX, scrollSnapType} = getComputedStyle(holder)
    const box = boxOf(holder)
    const isSmall = box.width < width || box.height < height / 2
    const holds = /auto|scroll/.test(overflowX) || scrollSnapType !== 'none' || (overflowX !== 'visible' && isSmall)
    return holds || isHeld(holder.parentElement)
  }

  function isTooWide(element: Element) {
    const sticksOut = ({left, right}: DOMRect) => right > left && (left < -1 || right > width + 1)
    if (textOf(element)) {
      // A text without a line break can be wider than its element.
      const letters = document.createRange()
      letters.selectNodeContents(element)
      if (sticksOut(letters.getBoundingClientRect()) && !isHeld(element)) return true
    }
    if (!sticksOut(boxOf(element)) || isHeld(element.parentElement)) return false
    // Elements that aren't painted may be wider, such as the larger area in which a button takes presses. So may
    // decorations without a text.
    const {backgroundColor, backgroundImage, borderWidth, position} = getComputedStyle(element)
    const isPainted = backgroundColor !== 'rgba(0, 0, 0, 0)' || backgroundImage !== 'none' || borderWidth !== '0px'
    return element.matches(DRAWN) || (isPainted && (!!element.textContent || position !== 'absolute'))
  }

  const tooWide = elements.filter(isTooWide)
  return {
    texts: elements.map(textOf).filter(Boolean),
    isBlank: !elements.some(isContent),
    // A progress bar with a value shows how far something is, such as a sale, so it doesn't count as loading. Neither
    // does what lies behind a sheet.
    isLoading: elements.some(
      (element) =>
        element.matches('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]') &&
        !element.closest('[inert]') &&
        isInSight(element),
    ),
    hasFailed: elements.some((element) => element.matches('[data-testid=error-boundary]')),
    brokenPictures: window.brokenPictures,
    tooWide: tooWide
      .filter((element) => !tooWide.some((outer) => outer !== element && outer.contains(element)))
      .map((element) => {
        const {left, right, top} = boxOf(element)
        const name = element.textContent?.slice(0, 30) || `<${element.localName}>`
        return `"${name}", from ${Math.round(left)} to ${Math.round(right)}, ${Math.round(top)} from the top`
      }),
  }
}
