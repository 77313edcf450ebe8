/*
 * Styles of the favourites page, whose tabs are narrower and shifted left on narrow phones.
 */
import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  header: {backgroundColor: '$white'},
  tabs: isNarrowPhone ? {left: -25, width: 166} : {width: 180},
  tab: {fontWeight: 'normal', color: '$colorTextSecondary'},
  list: {paddingBottom: 12},
})
