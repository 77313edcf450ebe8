import type {Keyboard, PassedByTab} from './types'

const nothing = () => {}

export const passedByTab: PassedByTab = {}

/** Empty on a phone, where the system itself moves the focus. */
export const keyboard: Keyboard = {listen: nothing, isOn: () => false, onEscape: nothing, focusLayer: () => nothing}
