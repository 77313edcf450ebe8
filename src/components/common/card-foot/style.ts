import {createStyle} from '@/utils/style'

export const FOOT_HEIGHT = 45

export const styles = createStyle({
  // With `box-none`, presses between the buttons reach the card below, which may be there to be chosen.
  foot: {
    pointerEvents: 'box-none',
    minHeight: FOOT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: '$grayBackground',
  },
  actions: {pointerEvents: 'box-none', flexDirection: 'row', flexShrink: 0, marginLeft: 'auto', marginRight: -8},
  action: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8},
  actionText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
