import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Reaches the card's edges.
  remark: {justifyContent: 'center', height: 44, paddingHorizontal: 12, marginVertical: -2, marginRight: -12},
  remarkText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
})
