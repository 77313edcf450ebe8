import {createStyle} from '@/utils/style'

export const styles = createStyle({
  box: {marginTop: 4},
  higher: {
    fontSize: 12,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    color: '$colorTextSecondary',
    textDecorationLine: 'line-through',
  },
  member: {flexShrink: 1, height: 36, marginTop: 0},
})
