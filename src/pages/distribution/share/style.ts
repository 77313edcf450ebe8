/*
 * Styles shared by the pictures, their skeleton and the sheet with the texts. A change to `stage`,
 * `buttons`, `button` or `strip` therefore moves the skeleton along with the real section.
 */
import {createStyle} from '@/utils/style'

/**
 * `thumbnail` has a white border that `current` merely recolours, so selecting one doesn't shift
 * its neighbours. The two buttons share a row of at most 132 + 12 + 132 = 276.
 */
export const styles = createStyle({
  count: {color: '$primaryDeep'},

  stage: {
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    backgroundColor: '$primaryTint',
  },
  poster: {alignItems: 'center', justifyContent: 'center'},
  paper: {borderRadius: 12, boxShadow: '0 6px 20px rgba(16, 94, 86, 0.22)'},
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: 12},
  button: {flex: 1, maxWidth: 132},

  strip: {flexGrow: 1, flexDirection: 'row', justifyContent: 'center', gap: 8},
  thumbnail: {borderWidth: 2, borderColor: '$white', borderRadius: 6, overflow: 'hidden'},
  current: {borderColor: '$primaryColor'},
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 6,
    backgroundColor: '$primaryFill',
  },

  sheet: {height: '55%'},
  texts: {gap: 12, padding: 12},
  textBox: {flex: 1, padding: 12, borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  text: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
