import type {LoadSharedFor, LoadWhenIdle, SetPageFile} from './types'

// Only the browser has a shared script. A phone has all of the app's code from the start.

export const loadSharedFor: LoadSharedFor = () => undefined

export const loadWhenIdle: LoadWhenIdle = () => {}

export const setPageFile: SetPageFile = () => {}
