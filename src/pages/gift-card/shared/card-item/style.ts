/*
 * Styles for the gift card.
 */
import {createStyle} from '@/utils/style'

const text = {color: '$white', fontSize: 12, lineHeight: 16} as const
/**
 * Spread into both `head` and `band`, which add their own vertical padding. On a narrow card the
 * second part wraps below the first.
 */
const row = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 12,
  paddingHorizontal: 12,
} as const

/**
 * The ribbon is a ring, as its radius is half its size. It reaches 60 above and 40 beside the
 * card, whose `overflow` cuts it off.
 */
export const styles = createStyle({
  card: {borderRadius: '$radius_common', overflow: 'hidden'},
  ribbon: {
    position: 'absolute',
    top: -60,
    right: -40,
    width: 160,
    height: 160,
    borderRadius: 80,
    borderWidth: 24,
    borderColor: 'rgba(255,255,255,.08)',
  },
  head: {...row, paddingVertical: 12},
  text,
  value: {fontSize: 16, lineHeight: 20, fontVariant: ['tabular-nums']},
  band: {...row, minHeight: 44, paddingVertical: 4, backgroundColor: 'rgba(0,0,0,.25)'},
  balance: {fontSize: 24, lineHeight: 32, fontWeight: '500', fontVariant: ['tabular-nums']},
  terms: {gap: 4, padding: 12},
})
