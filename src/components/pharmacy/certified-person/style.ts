import {FOOT_HEIGHT} from '@/components/common/card-foot/style'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  facts: {gap: 4, padding: 12},
  // The button reaches below the foot, so that a press anywhere on the card counts.
  aboveFoot: {paddingBottom: 12 + FOOT_HEIGHT, marginBottom: -FOOT_HEIGHT},
  name: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  number: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
