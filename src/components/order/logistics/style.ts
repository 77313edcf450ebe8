import {createStyle} from '@/utils/style'

// The line height of the text. Each dot is centred on the first line beside it.
const FIRST_LINE = 20

const dot = (size: number) => ({width: size, height: size, borderRadius: size / 2, marginTop: (FIRST_LINE - size) / 2})

export const styles = createStyle({
  entry: {flexDirection: 'row', gap: 8},
  more: {paddingBottom: 16},
  rail: {width: 18, alignItems: 'center'},
  /** This line connects a dot with the next one. */
  line: {
    position: 'absolute',
    top: FIRST_LINE / 2,
    bottom: -16 - FIRST_LINE / 2,
    width: 1,
    backgroundColor: '$colorBorder',
  },
  dot: {...dot(12), backgroundColor: '#E2E2E2'},
  latestDot: {...dot(18), borderWidth: 4, borderColor: '#AAE2DD', backgroundColor: '$primaryColor'},

  words: {flex: 1, gap: 2},
  title: {fontSize: 16, lineHeight: FIRST_LINE, fontWeight: '600', color: '$colorTextSecondary'},
  text: {fontSize: 14, lineHeight: FIRST_LINE, color: '$colorTextSecondary'},
  latest: {color: '$colorText'},
  time: {fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '$colorTextSecondary'},
})
