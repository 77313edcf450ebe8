import {SafeBottomInset} from '@/constants/settings'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The footer has the same height in every state: a list that grows with a failure would ask again by itself.
  footer: {paddingTop: 12, paddingBottom: 16 + SafeBottomInset, paddingHorizontal: 12},
  pressed: {opacity: 0.6},
  text: {fontSize: 12, lineHeight: 18, color: '$gray', textAlign: 'center'},
  retry: {color: '$primaryDeep'},
})
