import {createStyle} from '@/utils/style'

export const styles = createStyle({
  voucher: {gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: '$colorBackground'},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
})
