import {Group} from './group'
import {SingleRadio} from './radio'
import {RadioItem} from './radio-item'

/** One of several choices, or a mark that stays once it is set. */
export const Radio = Object.assign(SingleRadio, {RadioItem, Group})
