/*
 * Styles for the quota card on the benefits page, with white text on a gradient.
 */
import {createStyle} from '@/utils/style'

/**
 * `ring` is a circle because its radius of 48 is half its side of 96. The border lies inside that
 * side, which leaves 96 - 2 * 6 = 84 for the text, so a longer label or larger type needs a larger
 * ring.
 */
export const styles = createStyle({
  card: {
    gap: 12,
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 16,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$white'},
  line: {height: 1, backgroundColor: 'rgba(255, 255, 255, 0.4)'},
  columns: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  left: {flexShrink: 1, gap: 4},
  text: {fontSize: 13, lineHeight: 18, color: '$white', fontVariant: ['tabular-nums']},
  amount: {fontSize: 32, lineHeight: 44, fontWeight: '600', color: '$white', fontVariant: ['tabular-nums']},
  ring: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 6,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    borderRadius: 48,
  },
  share: {fontSize: 18, lineHeight: 24, fontWeight: '600', color: '$white', fontVariant: ['tabular-nums']},
})
