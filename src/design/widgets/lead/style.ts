import {createStyle} from '@/utils/style'

export const ICON = {width: 48, height: 48}
export const LINE_HEIGHT = 70
/** The space above and below the lines of a page. */
export const PADDING = 12

export const styles = createStyle({
  page: {paddingVertical: PADDING, paddingHorizontal: 4},
  line: {flexDirection: 'row', justifyContent: 'space-around'},
  entrance: {alignItems: 'center', height: LINE_HEIGHT},
  icon: {...ICON, borderRadius: 24},
  caption: {marginTop: 7, fontSize: 12, lineHeight: 15, color: '$colorText'},
})
