import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', paddingBottom: 8},
  strip: {paddingHorizontal: 10, paddingVertical: 8},
  rowCard: {flex: 1, height: 85},
  stripCard: {width: 110, height: 78},

  card: {alignItems: 'center', justifyContent: 'space-evenly', overflow: 'hidden'},
  paper: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, flexDirection: 'row', alignItems: 'center'},
  edge: {width: 8, height: 90},
  // The middle overlaps both edges. Otherwise a seam would show on a width that is no whole number of pixels.
  middle: {flex: 1, alignSelf: 'stretch', marginHorizontal: -1},

  value: {fontSize: 18, lineHeight: 23, fontWeight: '700', fontVariant: ['tabular-nums'], color: '$colorTextRed'},
  tightValue: {fontSize: 14},
  unit: {fontSize: 11},
  content: {paddingHorizontal: 6, fontSize: 11, lineHeight: 14, color: '$colorTextSecondary', textAlign: 'center'},
  tightText: {paddingHorizontal: 0, fontSize: 10},
  button: {width: '70%', minWidth: 48, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12},
  stripButton: {width: 70, height: 22},
  buttonText: {fontSize: 12, lineHeight: 16, fontWeight: '600', color: '$amberInk'},
})
