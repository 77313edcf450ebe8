/*
 * Lets the symptoms wrap, and sets the promise apart.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  symptoms: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 16},
  symptom: {minHeight: 44},
  promise: {marginTop: '$cardGap', marginHorizontal: 24},
})
