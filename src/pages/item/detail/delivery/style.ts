import {createStyle} from '@/utils/style'

export const STEP_ICON = 24
/** The red of the icons that have their own colours. */
export const STEP_COLOUR = '#CC342C'

export const styles = createStyle({
  text: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  state: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  inStock: {color: '$primaryDeep'},

  way: {flexDirection: 'row', marginTop: 4},
  step: {flex: 1, alignItems: 'center', gap: 4},
  stepText: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$colorTextSecondary'},
  // The line runs from the previous step's icon to this step's.
  line: {
    position: 'absolute',
    top: STEP_ICON / 2,
    left: '-50%',
    right: '50%',
    marginHorizontal: STEP_ICON / 2 + 4,
    height: 1,
    backgroundColor: STEP_COLOUR,
  },

  refund: {backgroundColor: '$tagRedBg'},
  refundText: {color: '$colorTextRed'},
})
