/*
 * Styles for the bar of tabs and for the states shown before a shop is known.
 */
import {deviceHeight, deviceWidth} from '@/constants/settings'
import {createStyle} from '@/utils/style'

/**
 * The name's line is as high as the bar, so the coloured line is pulled up by its own height of 3
 * to stay inside.
 */
export const styles = createStyle({
  bar: {height: 40, flexGrow: 0, backgroundColor: '$white'},
  tab: {maxWidth: deviceWidth, height: 40, alignItems: 'center', paddingRight: 16},
  firstTab: {paddingLeft: 16},
  name: {fontSize: 14, lineHeight: 40, color: '$colorTextSecondary'},
  line: {width: 24, height: 3, marginTop: -3, borderRadius: 2},
  waiting: {height: deviceHeight},
  nothing: {minHeight: 400},
})
