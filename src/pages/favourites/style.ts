import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  header: {backgroundColor: '$white'},
  // On the narrowest phones they make room for the words at the right.
  tabs: isNarrowPhone ? {left: -25, width: 166} : {width: 180},
  tab: {fontWeight: 'normal', color: '$colorTextSecondary'},
  list: {paddingBottom: 12},
})
