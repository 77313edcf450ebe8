import {SECOND} from '../time'

/** Whoever reviews something refuses it if it says so. */
export const isRefused = (text = '') => text.includes('驳回')

/** So long they think about it. */
export const ANSWERED_AFTER = 20 * SECOND
