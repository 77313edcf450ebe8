/*
 * Makes the number easier to hit: 11 + 22 + 11 gives a height of 44, while the negative margins
 * keep the row at 22.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  reach: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 11,
    marginVertical: -11,
  },
  code: {flexShrink: 1, fontSize: 13, lineHeight: 22, color: '$colorText', fontVariant: ['tabular-nums']},
})
