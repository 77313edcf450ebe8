import {CARD_HEIGHT} from '@/components/product/referral-card/style'
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

export const ROW_HEIGHT = CARD_HEIGHT + themes.$cardGap

export const styles = createStyle({
  row: {marginBottom: '$cardGap'},
  skeleton: {height: CARD_HEIGHT, marginBottom: '$cardGap', padding: 12},
})
