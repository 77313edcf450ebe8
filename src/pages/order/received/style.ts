/*
 * Styles for the message that an order has been received.
 */
import {createStyle} from '@/utils/style'

/**
 * `ways` keeps a height of 36 while it is still empty, so the centred text moves less when the
 * buttons arrive.
 */
export const styles = createStyle({
  banner: {
    minHeight: 152,
    gap: 12,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$primaryTint',
  },
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  titleText: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$primaryDeep'},
  text: {fontSize: 12, lineHeight: 18, color: '$colorText', textAlign: 'center'},
  ways: {flexDirection: 'row', gap: 16, minHeight: 36},
  way: {minWidth: 104},
})
