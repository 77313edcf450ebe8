import {sortBy} from 'es-toolkit/array/sortBy'
import type {Keyboard, PassedByTab} from './types'

// The elements that Space and Enter press only with the help of this file: react-native-web handles Space for nothing
// but buttons, and the browser handles Enter only for its own links.
const PRESSED_BY: Record<string, string | undefined> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem], [role=option]',
  Enter: '[role=link]',
}

export const passedByTab: PassedByTab = {tabIndex: -1}
export const sortedForTab: object = {dataSet: {sorted: ''}}

const STEPS: Record<string, number | undefined> = {ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1}

let escape = () => {}
let visited: HTMLElement[] = []

/** The page has this class while somebody uses the Tab key. Styles in public/index.html need it too. */
const IN_USE = 'uses-keys'
const {classList} = document.documentElement
const usesKeys = () => classList.contains(IN_USE)

function press(event: KeyboardEvent) {
  const {target, key, repeat} = event
  const roles = PRESSED_BY[key]
  if (!roles || !(target instanceof HTMLElement) || !target.matches(roles) || target.matches('a, button, input')) return
  event.preventDefault() // Space would scroll the page.
  if (!repeat) target.click()
}

/**
 * Chrome is content if a part of the focused element shows. The rest may lie beyond the edge of a list, or the banner may
 * just be moving away.
 */
const showFocused = () => document.activeElement?.scrollIntoView({block: 'nearest', inline: 'nearest'})

function step(event: KeyboardEvent) {
  const {target, key} = event
  const by = STEPS[key]
  const group = by && target instanceof HTMLElement && target.closest('[role=radiogroup], [role=tablist]')
  if (!group || !target.matches('[role=radio], [role=tab]')) return
  event.preventDefault()
  const choices = [...group.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')]
  choices.at((choices.indexOf(target) + by) % choices.length)?.focus()
  showFocused()
}

/**
 * Long lists reuse their elements, whose order then isn't that of the rows. Tab follows the elements, so it would leave the
 * list after a few rows. The row with the focus stays in place, because moving it would drop the focus.
 */
function sortRows() {
  const rows = [...document.querySelectorAll<HTMLElement>('[data-sorted]')]
  for (const list of new Set(rows.map((row) => row.parentElement!))) {
    const found = [...list.children] as HTMLElement[]
    const sorted = sortBy(found, ['offsetTop', 'offsetLeft'])
    if (sorted.every((row, place) => row === found[place])) continue
    const focused = sorted.findIndex((row) => row.contains(document.activeElement))
    list.prepend(...sorted.slice(0, Math.max(focused, 0)))
    list.append(...sorted.slice(focused + 1))
  }
}

function onKeyDown(event: KeyboardEvent) {
  if (event.key === 'Tab') {
    sortRows()
    classList.add(IN_USE) // The keyboard on a phone's screen has no Tab key.
    setTimeout(showFocused) // The browser moves the focus only after this event.
  }
  // The keys belong to the input method for Chinese, where Escape drops the letters typed so far.
  if (event.isComposing) return
  if (event.key === 'Escape') return event.repeat || escape()
  // The focus returns to a field after Enter. While the key is held down, the field would send a wrong code many times.
  if (event.key === 'Enter' && event.repeat && event.target instanceof HTMLInputElement) event.preventDefault()
  press(event)
  step(event)
}

const visit = (target: HTMLElement) => {
  visited = [target, ...visited.filter((element) => element !== target && element.isConnected)]
}

/**
 * Focuses the latest element that accepts it. The button that opened a layer may itself have been in a layer that is
 * closed by now.
 */
function moveFocusBack() {
  for (const element of visited) {
    // If the person uses a finger, focusing a field would open the screen's keyboard.
    if (usesKeys() || !element.matches('input, textarea')) element.focus({preventScroll: true})
    if (element === document.activeElement) return
  }
}

/**
 * The browser drops the focus when its element is removed, disabled or hidden, and a text field gives it up after
 * Enter. This gives the focus back to the latest element that is still on the page, and tries again until that accepts
 * it.
 */
function holdFocus() {
  if (!usesKeys() || !document.hasFocus() || document.activeElement !== document.body) return
  const last = visited.find(({isConnected}) => isConnected)
  // A disabled button can't take the focus. It stays `aria-disabled`, and react-native-web ignores presses on it.
  if (last instanceof HTMLButtonElement) last.disabled = false
  last?.focus({preventScroll: true})
  setTimeout(holdFocus, 100) // No event tells when an element can take the focus again.
}

export const keyboard: Keyboard = {
  listen() {
    // With "true", this listener hears the key before fields and buttons do, which stop the event.
    window.addEventListener('keydown', onKeyDown, true)
    window.addEventListener('pointerdown', () => classList.remove(IN_USE), true)
    window.addEventListener('focusout', () => usesKeys() && setTimeout(holdFocus), true)
    window.addEventListener('focusin', ({target}) => target instanceof HTMLElement && visit(target), true)
  },

  isOn: (view) => usesKeys() && !!(view as HTMLElement | null)?.contains(document.activeElement),

  onEscape(handle) {
    escape = handle
  },

  focusLayer(view) {
    const layer = view as unknown as HTMLElement
    if (!layer.contains(document.activeElement)) {
      // The dialog itself gets the focus, not its first button. So a screen reader says the dialog's name, and pressing
      // Enter once more answers nothing.
      const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer
      dialog.tabIndex = -1
      dialog.style.outline = 'none'
      visit(dialog) // A page that opens below a dialog gets the focus when the dialog closes.
      dialog.focus({preventScroll: true})
    }
    return moveFocusBack
  },
}
