/*
 * Lays out the block of further logins: a small heading between two lines, and below it a row
 * whose entries share the width equally.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  block: {marginTop: 32, paddingHorizontal: 12},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {flex: 1, height: 1, backgroundColor: '$colorBorder'},
  title: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  ways: {flexDirection: 'row', justifyContent: 'space-around', marginTop: 20},
  way: {flex: 1, alignItems: 'center', gap: 6},
  icon: {opacity: 0.75},
  name: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},
})
