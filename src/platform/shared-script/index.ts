import type {LoadSharedFor, LoadSharedWhenIdle, SetNextPage} from './types'

// For the browser. A phone has all of the app's code with it.

export const loadSharedFor: LoadSharedFor = () => undefined

export const loadSharedWhenIdle: LoadSharedWhenIdle = () => {}

export const setNextPage: SetNextPage = () => {}
