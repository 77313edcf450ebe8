import type {LoadSharedFor, LoadSharedWhenIdle, SetNextPage} from './types'

// Only the browser has a shared script. A phone has all of the app's code from the start.

export const loadSharedFor: LoadSharedFor = () => undefined

export const loadSharedWhenIdle: LoadSharedWhenIdle = () => {}

export const setNextPage: SetNextPage = () => {}
