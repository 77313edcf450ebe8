import {SECOND} from '../time'

/** Reviewers refuse whatever contains this word, so that one can see what happens after a refusal. */
export const isRefused = (text = '') => text.includes('驳回')

export const ANSWERED_AFTER = 20 * SECOND
