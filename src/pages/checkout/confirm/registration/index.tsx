import {Section} from '@/components/common/section'
import {useCheckout} from '../context'

/** What the law wants to know of who buys certain medicines. */
export function Registrations() {
  const {visible} = useCheckout()
  if (!visible.isNeedRegister && !visible.isSpecialNeedRegister) return null
  return <Section />
}
