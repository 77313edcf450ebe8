/*
 * Holds the styles of an order line and its parts, from the picture and the buttons to the frame
 * around rewards.
 */
import {createStyle} from '@/utils/style'

/**
 * `facts` takes the width that is left, and `amounts` at most half of the row. `nextReward` draws
 * a divider above each reward but the first, so a frame with three rewards has two dividers.
 */
export const styles = createStyle({
  line: {gap: 8},
  product: {flexDirection: 'row', gap: 8},
  picture: {borderRadius: '$radius_sm', overflow: 'hidden'},
  insured: {position: 'absolute', top: 0, right: 0, width: 28, height: 18, marginTop: 0, marginRight: 0},
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    maxWidth: '100%',
    paddingHorizontal: 4,
    fontSize: 11,
    lineHeight: 16,
    color: '$white',
  },
  facts: {flex: 1, gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  note: {fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], color: '$colorTextSecondary'},
  cancelled: {fontSize: 12, lineHeight: 18, color: '$colorTextRed'},
  amounts: {maxWidth: '50%', alignItems: 'flex-end', gap: 2},
  actions: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6},
  button: {paddingHorizontal: 10},
  buttonText: {fontSize: 13, color: '$colorTextSecondary'},

  rewards: {borderWidth: 0.5, borderColor: '$colorBorder', borderRadius: '$radius_sm'},
  reward: {padding: 8},
  nextReward: {borderTopWidth: 0.5, borderTopColor: '$colorBorder'},
})
