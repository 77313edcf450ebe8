/*
 * Styles that centre the empty state and its link. The link's negative bottom margin takes back
 * its lower padding, so what follows isn't pushed down.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  block: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  label: {marginTop: 24, fontSize: 14, lineHeight: 20, color: '$colorTextNote', textAlign: 'center'},
  // 20 high and 14 below the label, for a thumb 44.
  link: {flexDirection: 'row', alignItems: 'center', padding: 12, marginTop: 2, marginBottom: -12},
  linkText: {fontSize: 14, lineHeight: 20, color: '$primaryColor'},
  linkIcon: {color: '$primaryColor'},
})
