// Both functions run in the browser, so they can't use anything outside themselves.

export function findTargets() {
  const PRESSED = 'a, button, input, textarea, [tabindex="0"], [role=button], [role=link], [role=tab], [role=checkbox]'
  const {clientWidth, clientHeight} = document.documentElement

  const targets = [...document.querySelectorAll<HTMLElement>(PRESSED)].flatMap((element) => {
    if (element.matches('[aria-disabled=true], :disabled') || element.closest('[inert]')) return []
    const box = element.getBoundingClientRect()
    // The middle of the part in view: a box from -50 to 150 is pressed at 75, not at 50.
    const x = (Math.max(box.left, 0) + Math.min(box.right, clientWidth)) / 2
    const y = (Math.max(box.top, 0) + Math.min(box.bottom, clientHeight)) / 2
    // `elementFromPoint` gives null outside the window, and `contains(null)` is false, so this
    // drops what is out of view as well as what something else covers. A hit on a child still
    // counts.
    if (box.right <= 0 || box.bottom <= 0 || !element.contains(document.elementFromPoint(x, y))) return []
    const name = element.ariaLabel || element.textContent || element.getAttribute('placeholder') || element.localName
    const isField = element.matches('textarea, input:not([type=checkbox], [type=radio], [type=file])')
    const isInLayer = !!element.closest('[role=dialog]')
    const isMain = isInLayer || !!element.closest('[data-testid=bottom-bar]')
    return [{x, y, isField, isInLayer, isMain, name: name.slice(0, 30)}]
  })
  const hasLayer = !!document.querySelector('[role=dialog]')
  // A point near the window's corner, for layers that close when pressed outside. It counts as in
  // the layer, so `closeLayers` can pick it.
  const beside = {x: 5, y: 5, isField: false, isInLayer: true, isMain: false, name: 'beside the layer'}
  return hasLayer ? [...targets, beside] : targets
}

export function readLayer() {
  const layers = [...document.querySelectorAll<HTMLElement>('[role=dialog]')]
  // The last match in document order wins. Without a visible layer the result is undefined.
  return layers.findLast((layer) => layer.checkVisibility({visibilityProperty: true}) && !layer.closest('[inert]'))
    ?.innerText
}
