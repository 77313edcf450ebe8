/*
 * Holds the measures and looks of the widget, its small card and its grey shapes. Sizes shared by
 * several styles are kept in two constants, so that loading, empty and filled states take up the
 * same room.
 */
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

const ground = {borderRadius: '$radius_common', marginBottom: '$cardGap'} as const
/**
 * At most 300 wide, less on a narrow screen: with a width of 320 and a margin of 12 it would be
 * 320 - 24 = 296.
 */
const small = {...ground, width: Math.min(300, deviceWidth - 2 * themes.$pageMargin), height: 104} as const

export const styles = createStyle({
  backdrop: {borderRadius: '$radius_common'},
  framed: {paddingHorizontal: 8},
  strip: {flexDirection: 'row', gap: '$cardGap'},

  card: {...small, flexDirection: 'row', gap: 8, padding: 10, backgroundColor: '$white'},
  beside: {flex: 1, gap: 2},
  nameRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4},
  name: {flexShrink: 1, fontSize: 14, fontWeight: '500', lineHeight: 20, color: '$colorText'},
  distance: {flexShrink: 0},
  fact: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  promise: {alignSelf: 'flex-start', marginTop: 'auto'},

  smallShape: small,
  largeShape: {...ground, height: 205},
  notice: {...ground, height: small.height, alignItems: 'center', justifyContent: 'center', backgroundColor: '$white'},
  noticeText: {fontSize: 12, color: '$colorTextSecondary'},
})
