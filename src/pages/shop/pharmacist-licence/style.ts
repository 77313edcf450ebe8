/*
 * Styles the banner above the certificate. The disc's radius is half of its 80 points, which makes
 * it a circle.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  banner: {
    alignItems: 'center',
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    paddingVertical: 24,
    borderRadius: '$radius_common',
  },
  disc: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: '$primaryColor',
  },
})
