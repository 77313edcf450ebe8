import type {Keyboard} from './types'

const nothing = () => {}

/** A phone's system moves the focus and presses by itself. */
export const keyboard: Keyboard = {listen: nothing, onEscape: nothing, focusLayer: () => nothing}
