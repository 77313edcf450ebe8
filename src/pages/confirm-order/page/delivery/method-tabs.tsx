/*
 * Lets the buyer switch between the ways of delivery that the current goods and answer allow, and
 * hands the choice to the checkout's changeMethod.
 */
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {useCheckout} from '../context'
import {methodsOf, methodTitles} from '../calculation/methods'
import {Segments} from '../segments'
import {useSlot} from '../slot'

export function MethodTabs() {
  const {ways, params, answer, visible, changeMethod} = useCheckout()
  const {selectedDeliveryMethod} = useSlot()
  const methods = methodsOf(ways, params, answer)
  // With fewer than two methods there is nothing to switch between.
  if (methods.length < 2 || !visible.deliveryTypeVisible) return null
  return (
    <Segments
      tabs={methods.map((type) => ({type, title: t(methodTitles[type])}))}
      active={selectedDeliveryMethod}
      onChange={changeMethod}
      style={styles.bar}
    />
  )
}

const styles = createStyle({bar: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'}})
