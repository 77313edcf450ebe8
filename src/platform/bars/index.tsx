import {Fragment} from 'react'

export {View as Bar} from 'react-native'

/**
 * On a phone the bars stay where the page draws them: a screen reader's user finds them by touching the screen's lower
 * edge.
 */
export const BarsFirst = Fragment
export const useBarsLast = () => {}
