import {Fragment} from 'react'

export {View as Bar} from 'react-native'

/** On a phone the bars keep their place: a screen reader finds them by a touch at the screen's lower edge. */
export const BarsFirst = Fragment
export const useBarsLast = () => {}
