import {createStyle} from '@/utils/style'

export const styles = createStyle({
  body: {backgroundColor: '$colorBackground'},
  addresses: {paddingBottom: '$pageMargin'},
  foot: {flexDirection: 'row', gap: 12, paddingVertical: 8, paddingHorizontal: '$pageMargin'},
})
