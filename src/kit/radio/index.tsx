import {Group} from './group'
import {SingleRadio} from './radio'
import {RadioItem} from './radio-item'

/** One of several choices. A single radio is a mark that stays once it is set. */
export const Radio = Object.assign(SingleRadio, {RadioItem, Group})
