import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Coupons (`first`) and promotions (`second`) look like one card, with a line between them.
  first: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
  second: {
    marginTop: 0,
    borderTopWidth: 1,
    borderTopColor: '$colorBackground',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  sheet: {height: '60%'},
})
