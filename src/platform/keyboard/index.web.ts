import type {Keyboard, PassedByTab} from './types'

// react-native-web presses only buttons with Space, and leaves links to the browser, which knows only its own.
const PRESSED_BY: Record<string, string | undefined> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem], [role=option]',
  Enter: '[role=link]',
}

export const passedByTab: PassedByTab = {tabIndex: -1}

/** From one radio button or tab to its neighbour. */
const STEPS: Record<string, number | undefined> = {ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1}

let escape = () => {}
/** What has had the focus, the latest first. */
let visited: HTMLElement[] = []
let usesKeys = false

function press(event: KeyboardEvent) {
  const {target, key, repeat} = event
  const roles = PRESSED_BY[key]
  if (!roles || !(target instanceof HTMLElement) || !target.matches(roles) || target.matches('a, button, input')) return
  event.preventDefault() // Space would scroll
  if (!repeat) target.click()
}

function step(event: KeyboardEvent) {
  const {target, key} = event
  const by = STEPS[key]
  const group = by && target instanceof HTMLElement && target.closest('[role=radiogroup], [role=tablist]')
  if (!group || !target.matches('[role=radio], [role=tab]')) return
  event.preventDefault() // the page would scroll
  const choices = [...group.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')]
  choices.at((choices.indexOf(target) + by) % choices.length)?.focus()
}

function onKeyDown(event: KeyboardEvent) {
  if (event.key === 'Tab') usesKeys = true // the keyboard on a phone's screen has no such key
  if (event.isComposing) return // the keys belong to the input method, where Escape drops the pinyin
  if (event.key === 'Escape') return event.repeat || escape()
  press(event)
  step(event)
}

const visit = (target: HTMLElement) => {
  visited = [target, ...visited.filter((element) => element !== target && element.isConnected)]
}

/** To the latest that takes it: what opened a layer may itself have been in a layer that has gone since. */
function moveFocusBack() {
  for (const element of visited) {
    // Under a finger, the focus in a field would bring the screen's keyboard up.
    if (usesKeys || !element.matches('input, textarea')) element.focus({preventScroll: true})
    if (element === document.activeElement) return
  }
}

/**
 * The browser takes the focus from what is removed, switched off or out of reach, and a field gives it up after Enter.
 * The latest that is still there gets it back, as soon as it takes it.
 */
function holdFocus() {
  if (!usesKeys || !document.hasFocus() || document.activeElement !== document.body) return
  const last = visited.find(({isConnected}) => isConnected)
  // A button that is switched off takes the focus, too: it is still told as disabled, and can't be pressed.
  if (last instanceof HTMLButtonElement) last.disabled = false
  last?.focus({preventScroll: true})
  setTimeout(holdFocus, 100)
}

export const keyboard: Keyboard = {
  listen() {
    // On the way down: fields and buttons let no key rise.
    window.addEventListener('keydown', onKeyDown, true)
    window.addEventListener('pointerdown', () => (usesKeys = false), true)
    window.addEventListener('focusout', () => usesKeys && setTimeout(holdFocus), true)
    window.addEventListener('focusin', ({target}) => target instanceof HTMLElement && visit(target), true)
  },

  onEscape(handle) {
    escape = handle
  },

  focusLayer(view) {
    const layer = view as unknown as HTMLElement
    if (!layer.contains(document.activeElement)) {
      // The dialog and not its first button: a screen reader says its name, and one more Enter answers nothing.
      const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer
      dialog.tabIndex = -1
      dialog.style.outline = 'none'
      visit(dialog) // a page that opens below a dialog gets the focus when that closes
      dialog.focus({preventScroll: true})
    }
    return moveFocusBack
  },
}
