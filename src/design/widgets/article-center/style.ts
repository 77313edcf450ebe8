/*
 * Styles for the rows, the grey shapes, the footer and the notices of the article center.
 */
import {createStyle} from '@/utils/style'

export const COVER = 48
/**
 * The cover plus the row's padding of 12 above and below: 48 + 24 = 72. Change it together with
 * that padding.
 */
export const ROW_HEIGHT = COVER + 2 * 12

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: '$radius_common'},
  words: {flex: 1, gap: 6},
  title: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  date: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  cover: {width: COVER, height: COVER, borderRadius: '$radius_sm'},
  footer: {
    paddingTop: 8,
    paddingBottom: 16,
    fontSize: 12,
    lineHeight: 18,
    color: '$colorTextSecondary',
    textAlign: 'center',
  },
  shape: {borderRadius: '$radius_common'},
  nothing: {minHeight: 190, borderRadius: '$radius_common', backgroundColor: '$white'},
})
