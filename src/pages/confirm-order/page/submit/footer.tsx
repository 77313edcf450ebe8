import {View} from 'react-native'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Money} from '@/components/common/money'
import {Loading} from '@/kit/loading'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isRefused} from '../calculation/obstacle'
import {useCheckout} from '../context'
import type {Checkout} from '../context'
import {Agreement, rulesOf} from '../registration/agreement'
import {hasPrescription} from '../registration/prescription'
import {depositPresaleOf} from '../shop-order/presale'
import {useSlot} from '../slot'
import {styles} from './style'
import {useSubmit} from './use-submit'

export function Footer({canSubmit}: {canSubmit: boolean}) {
  const checkout = useCheckout()
  const {contract, visible, answer, params} = checkout
  const slot = useSlot()
  const [submit, isSubmitting] = useSubmit(checkout)
  useBackKey(() => {}, isSubmitting) // A buyer who left now could order the same again before the answer comes.

  const rules = params.isBalance ? [] : rulesOf(answer)
  const isAgreed = !rules.length || slot.agreementChecked
  const canBuy = visible.canOrder !== false && !isRefused(answer)
  const needsDoctor = hasPrescription(params, slot)
  const texts = textsOf(checkout)
  return (
    <>
      <BottomBar
        above={
          (needsDoctor || rules.length > 0) && (
            <>
              {needsDoctor && <Text style={styles.notice}>{t('trade.preorder.prescription.notice')}</Text>}
              {rules.length > 0 && <Agreement rules={rules} />}
            </>
          )
        }
        summary={
          <View>
            <Text testID="amount-due" style={styles.total}>
              {t(texts.label)}: <Money amount={contract.needPayAmt} size={20} style={styles.amount} />
            </Text>
            <Text style={styles.count}>
              {t('trade.preorder.footer.skuNumLabel', {skuNum: contract.skuTotalCount ?? '-'})}
            </Text>
          </View>
        }
      >
        <BarButton disabled={!canBuy || !isAgreed || !canSubmit} loading={isSubmitting} onPress={submit}>
          {t(texts.button)}
        </BarButton>
      </BottomBar>
      <Loading toast visible={isSubmitting} />
    </>
  )
}

function textsOf({orders, params}: Checkout) {
  if (!depositPresaleOf(orders[0])) {
    return {label: 'trade.preorder.footer.amountLabel', button: 'trade.preorder.footer.submitOrderBtn'} as const
  }
  return params.isBalance
    ? ({label: 'trade.preorder.footer.balanceLabel', button: 'trade.preorder.footer.payBalanceBtn'} as const)
    : ({label: 'trade.preorder.footer.depositLabel', button: 'trade.preorder.footer.submitOrderBtn'} as const)
}
