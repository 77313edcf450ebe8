/*
 * Lays out the consent text and its link, which wrap when space is short.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  consent: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: '$pageMargin'},
  consentText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
})
