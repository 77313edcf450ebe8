/*
 * Styles shared by the certification page and its two result dialogs.
 */
import {createStyle} from '@/utils/style'

/**
 * The radii follow from the sizes: 116 / 2 = 58 for `disc`, and (116 + 2 * 16) / 2 = 74 for `halo`
 * around it. `help` is 44 high for the finger, but its negative margins let it take up only 44 - 2
 * * 12 = 20.
 */
export const styles = createStyle({
  head: {alignItems: 'center', gap: 4, paddingVertical: 32},
  halo: {padding: 16, marginBottom: 12, borderRadius: 74, backgroundColor: '$primaryTint'},
  disc: {
    width: 116,
    height: 116,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 58,
    backgroundColor: '$primaryColor',
  },
  label: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  mobile: {fontSize: 20, lineHeight: 28, color: '$colorText', fontVariant: ['tabular-nums']},

  help: {alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginVertical: -12},
  helpText: {fontSize: 12, lineHeight: 18, color: '$primaryDeep'},

  row: {marginTop: 12},
  reason: {marginTop: 8, fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},
})
