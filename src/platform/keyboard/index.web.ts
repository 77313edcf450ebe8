import type {Keyboard} from './types'

// react-native-web presses only buttons with Space, and leaves links to the browser, which knows only its own.
const PRESSED_BY: Record<string, string | undefined> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem], [role=option]',
  Enter: '[role=link]',
}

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

function onKeyDown(event: KeyboardEvent) {
  usesKeys = true
  if (event.isComposing) return // the keys belong to the input method, where Escape drops the pinyin
  if (event.key !== 'Escape') press(event)
  else if (!event.repeat) escape()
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

export const keyboard: Keyboard = {
  listen() {
    // On the way down: fields and buttons let no key rise.
    window.addEventListener('keydown', onKeyDown, true)
    window.addEventListener('pointerdown', () => (usesKeys = false), true)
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
