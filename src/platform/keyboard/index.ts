import type {Keyboard, PassedByTab} from './types'

const nothing = () => {}

export const passedByTab: PassedByTab = {}

/** A phone's system moves the focus and presses by itself. */
export const keyboard: Keyboard = {listen: nothing, onEscape: nothing, focusLayer: () => nothing}
