/*
 * Styles for the live room card in both of its layouts.
 */
import {createStyle} from '@/utils/style'

/**
 * The picture is placed absolutely, so it fills the cover in spite of the padding of `inset`, and
 * being drawn first it lies under the badge and the date. The automatic top margin pushes the date
 * to the lower edge, whether or not a badge stands above it.
 */
export const styles = createStyle({
  card: {borderRadius: '$radius_common', backgroundColor: '$white'},
  row: {flexDirection: 'row', gap: 8, padding: 8},

  cover: {alignItems: 'flex-start', overflow: 'hidden'},
  inset: {padding: 8},
  round: {borderRadius: '$radius_common'},
  picture: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  badge: {
    minWidth: 48,
    height: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: '$radius_sm',
  },
  badgeText: {fontSize: 11, lineHeight: 16, color: '$white'},
  date: {height: 16, marginTop: 'auto', paddingHorizontal: 6, borderRadius: 8, backgroundColor: 'rgba(0,0,0,.8)'},
  fullDate: {alignSelf: 'stretch'},
  dateText: {fontSize: 12, lineHeight: 16, color: '$white', textAlign: 'center'},

  info: {gap: 6},
  below: {margin: 8},
  beside: {flex: 1, justifyContent: 'space-between', paddingVertical: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  host: {flexDirection: 'row', alignItems: 'center', gap: 4},
  hostName: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
