import {createStyle} from '@/utils/style'

export const ICON_SIZE = 24

const text = {textAlign: 'center', color: '$colorText'} as const

export const styles = createStyle({
  row: {width: '100%'}, // Without this, long texts would make the row wider than the screen.
  step: {flex: 1, alignItems: 'center', paddingHorizontal: 2},
  // The line leads from the previous icon to this one. All steps are equally wide, with the icon in the middle.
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
