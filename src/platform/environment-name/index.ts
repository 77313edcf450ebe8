/*
 * Always answers null: outside the browser no page names an environment.
 */
import type {ServedEnvironment} from './types'

export const getServedEnvironment = (): ServedEnvironment | null => null
