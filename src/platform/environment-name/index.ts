import type {ServedEnvironment} from './types'

/** On phones no server sends the app. */
export const getServedEnvironment = (): ServedEnvironment | null => null
