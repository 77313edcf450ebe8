import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {height: 'auto'},
  body: {paddingHorizontal: '$pageMargin', paddingBottom: 12},
  busy: {pointerEvents: 'none'}, // The choice must not change while it is being bought.

  price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
  unit: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  stock: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  insured: {position: 'absolute', top: 0, right: 0},

  quantity: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: '$pageMargin',
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
  },
  quantityName: {fontSize: 14, lineHeight: 32, color: '$colorText'},
  stepper: {alignItems: 'flex-end', gap: 6},
  count: {alignSelf: 'flex-end'},
  limit: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
})
