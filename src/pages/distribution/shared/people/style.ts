/*
 * `flex: 1` with `minWidth: 0` lets long names shrink beside their neighbours.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, minWidth: 0, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
})
