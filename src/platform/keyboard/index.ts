import type {Keyboard, PassedByTab} from './types'

const nothing = () => {}

export const passedByTab: PassedByTab = {}
/** Props for the rows of a list that reuses its elements. Tab then follows the rows as they stand on the screen. */
export const sortedForTab: object = {}

/** Empty on a phone, where the system itself moves the focus. */
export const keyboard: Keyboard = {listen: nothing, isOn: () => false, onEscape: nothing, focusLayer: () => nothing}
