/*
 * Does nothing on a phone, where the app has no tabs.
 */
import type {OtherTabs} from './types'

export const otherTabs: OtherTabs = {follow() {}, forgetPages() {}}
