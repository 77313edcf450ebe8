// Both functions run in the browser, and so use nothing outside themselves.

declare global {
  interface Window {
    brokenPictures: string[]
  }
}

/** From the start on: the app puts a stand-in in the place of a picture that has failed. */
export function watchPictures() {
  window.brokenPictures = []
  const note = ({target}: Event) => {
    if (target instanceof HTMLImageElement && target.getAttribute('src')) window.brokenPictures.push(target.src)
  }
  addEventListener('error', note, true)
  // React Native's pictures are loaded outside the document, and drawn as backgrounds.
  window.Image = class extends Image {
    constructor(...size: [number?, number?]) {
      super(...size)
      this.addEventListener('error', note)
    }
  }
}

/** What stands on the screen in front. */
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

  /** A header, a bar of tabs or buttons and a toast alone don't make a page. */
  const isContent = (element: Element) =>
    (textOf(element).trim() || element.matches(DRAWN)) &&
    isInSight(element) &&
    boxOf(element).bottom > HEADER_HEIGHT &&
    !element.closest('[role=tablist], [data-testid=bottom-bar], [role=status]')

  /** By a row that scrolls sideways, or by a card or a line that cuts off its content. The page's edge doesn't count. */
  function isHeld(holder: Element | null): boolean {
    if (!holder) return false
    if (holder.matches('.map')) return true // it lays out more of the land than it shows
    const {overflowX, scrollSnapType} = getComputedStyle(holder)
    const box = boxOf(holder)
    const isSmall = box.width < width || box.height < height / 2
    const holds = /auto|scroll/.test(overflowX) || scrollSnapType !== 'none' || (overflowX !== 'visible' && isSmall)
    return holds || isHeld(holder.parentElement)
  }

  function isTooWide(element: Element) {
    const sticksOut = ({left, right}: DOMRect) => right > left && (left < -1 || right > width + 1)
    if (textOf(element)) {
      // A text that doesn't break runs out of its box.
      const letters = document.createRange()
      letters.selectNodeContents(element)
      if (sticksOut(letters.getBoundingClientRect()) && !isHeld(element)) return true
    }
    if (!sticksOut(boxOf(element)) || isHeld(element.parentElement)) return false
    // What can't be seen may reach further, as the room for a thumb does. So may a shape that adorns the page.
    const {backgroundColor, backgroundImage, borderWidth, position} = getComputedStyle(element)
    const isPainted = backgroundColor !== 'rgba(0, 0, 0, 0)' || backgroundImage !== 'none' || borderWidth !== '0px'
    return element.matches(DRAWN) || (isPainted && (!!element.textContent || position !== 'absolute'))
  }

  const tooWide = elements.filter(isTooWide)
  return {
    texts: elements.map(textOf).filter(Boolean),
    isBlank: !elements.some(isContent),
    // A bar with a value tells how far something is, such as a sale. What a sheet covers may wait until that has gone.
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
