/*
 * Bottom space for the steps, and the person sheet's background.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  steps: {paddingBottom: 2},
  people: {backgroundColor: '$colorBackground'},
})
