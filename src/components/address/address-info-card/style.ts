import {FOOT_HEIGHT} from '@/components/common/card-foot/style'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {borderWidth: 1, borderColor: '$white'},
  selected: {borderColor: '$primaryColor'},
  facts: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  // The button reaches below the foot, so that a press anywhere on the card selects the address.
  aboveFoot: {paddingBottom: 12 + FOOT_HEIGHT, marginBottom: -FOOT_HEIGHT},
  words: {flex: 1, gap: 6},
  head: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  receiver: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  default: {flexShrink: 0, fontSize: 12, lineHeight: 22, color: '$primaryDeep'},
  detail: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
