import type {ServedEnvironment} from './types'

/** Null, because no server sends the app to a phone. */
export const getServedEnvironment = (): ServedEnvironment | null => null
