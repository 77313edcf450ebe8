import type {OtherTabs} from './types'

export const otherTabs: OtherTabs = {onWrite() {}, reload() {}}
