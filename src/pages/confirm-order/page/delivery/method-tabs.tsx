import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {useCheckout} from '../context'
import {methodTitles} from '../calculation/methods'
import {Segments} from '../segments'
import {useChoice} from '../use-choice'

export function MethodTabs() {
  const {methods, method, visible, changeMethod} = useCheckout()
  const [active, change] = useChoice(method, changeMethod)
  if (methods.length < 2 || !visible.deliveryTypeVisible) return null
  return (
    <Segments
      tabs={methods.map((type) => ({type, title: t(methodTitles[type])}))}
      active={active}
      onChange={change}
      style={styles.bar}
    />
  )
}

const styles = createStyle({bar: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'}})
