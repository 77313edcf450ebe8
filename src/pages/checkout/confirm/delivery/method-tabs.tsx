/*
 * Shows the ways of delivery as tabs. No choice is kept here: a press calls `changeMethod`, and
 * the selected tab follows the checkout's `method`.
 */
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {methodTitles} from '../render/methods'

/** The ways of delivery, where there is a choice. */
export function MethodTabs() {
  const {methods, method, visible, changeMethod} = useCheckout()
  // A single way is no choice, and the flag can hide several ways too.
  if (methods.length < 2 || !visible.deliveryTypeVisible) return null
  return (
    <Section>
      {methods.map((one) => (
        <Touchable key={one} role="tab" aria-selected={one === method} onPress={() => changeMethod(one)}>
          <Text>{t(methodTitles[one])}</Text>
        </Touchable>
      ))}
    </Section>
  )
}
