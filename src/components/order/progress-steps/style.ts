import {createStyle} from '@/utils/style'

export const ICON_SIZE = 24

const text = {textAlign: 'center', color: '$colorText'} as const

export const styles = createStyle({
  row: {width: '100%'}, // else long texts make it wider than the screen
  step: {flex: 1, alignItems: 'center', paddingHorizontal: 2},
  // From the icon before to this one: both stand in the middle of steps that are equally wide.
  line: {
    position: 'absolute',
    top: (ICON_SIZE - 1) / 2,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: ICON_SIZE / 2,
  },
  title: {...text, marginTop: 4, fontSize: 12, lineHeight: 16},
  small: {fontSize: 11},
  description: {...text, fontSize: 10, lineHeight: 16, fontVariant: ['tabular-nums']},
  future: {color: '$colorTextSecondary'},
})
