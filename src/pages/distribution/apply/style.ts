/*
 * Styles of the application page; `reach` pads by 12 and takes the same 12 back as margin, so the
 * touch area grows without moving the layout.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  body: {paddingBottom: '$pageMargin'},
  banner: {
    height: 'auto',
    aspectRatio: 351 / 132,
    marginTop: 6,
    marginHorizontal: '$pageMargin',
    borderRadius: '$radius_common',
  },

  term: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  goal: {color: '$primaryDeep'},
  reach: {paddingVertical: 12, marginVertical: -12},
})
