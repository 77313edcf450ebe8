/*
 * Joins the single radio with its list row and its group, so that one import gives all three.
 */
import {Group} from './group'
import {SingleRadio} from './radio'
import {RadioItem} from './radio-item'

export const Radio = Object.assign(SingleRadio, {RadioItem, Group})
