import {Fragment} from 'react'

export {View as Bar} from 'react-native'

/** A phone's screen reader finds the lower edge of the screen by a touch: nothing needs another order. */
export const BarsFirst = Fragment
