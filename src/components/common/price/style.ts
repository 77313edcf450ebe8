/*
 * Spaces the usual price, and gives the member price a fixed height.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  box: {marginTop: 4},
  member: {flexShrink: 1, height: 36, marginTop: 0},
})
