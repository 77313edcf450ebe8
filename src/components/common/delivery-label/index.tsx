/*
 * Draws a small coloured label that says how soon a product can arrive. The kind of delivery
 * selects an entry of `PROMISES`, which names both the text to translate and the style that holds
 * its colours.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {BestDelivery} from '@/utils/product'
import {createStyle} from '@/utils/style'

interface Props {
  delivery?: BestDelivery
  style?: StyleProp<ViewStyle>
}

/**
 * `look` has to be the name of a style below. Two kinds may share one, as `CITY` and `B2C` do.
 */
const PROMISES = {
  COLD_CHAIN_SELF_RAPID: {text: 'common.product.delivery.today', look: 'today'},
  RAPID: {text: 'common.product.delivery.hour', look: 'hour'},
  CITY: {text: 'common.product.delivery.twoDays', look: 'days'},
  B2C: {text: 'common.product.delivery.threeDays', look: 'days'},
} as const

const styles = createStyle({
  label: {
    minWidth: 46,
    height: 18,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_sm',
  },
  // The text is as large as that of the tags beside it, because each additional font size delays a list's first rows.
  text: {fontSize: 12, lineHeight: 18},
  hour: {backgroundColor: '#FDEBE6', color: '#BF400C'},
  today: {backgroundColor: '#E2F5F3', color: '#0B7268'},
  days: {backgroundColor: '#EDF1F7', color: '#44566C'},
})

export function DeliveryLabel({delivery, style}: Props) {
  if (!delivery) return null
  const {text, look} = PROMISES[delivery]
  // Taken apart because the background belongs to the view, but a text doesn't inherit its colour
  // from a view.
  const {backgroundColor, color} = styles[look]
  return (
    <View style={[styles.label, {backgroundColor}, style]}>
      <Text style={[styles.text, {color}]}>{t(text)}</Text>
    </View>
  )
}
