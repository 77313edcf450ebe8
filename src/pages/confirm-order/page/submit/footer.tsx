import {useState} from 'react'
import {View} from 'react-native'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Money} from '@/components/common/money'
import {Touchable} from '@/components/common/touchable'
import {Loading} from '@/kit/loading'
import {Outdated} from '@/kit/outdated'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Text} from '@/kit/text'
import {useIsSlow} from '@/kit/use-is-slow'
import {t} from '@/services/intl'
import {isRefused} from '../calculation/obstacle'
import {isAnswered, useCheckout} from '../context'
import {Agreement, rulesOf} from '../registration/agreement'
import {hasPrescription} from '../registration/prescription'
import {useSlot} from '../slot'
import {styles} from './style'
import {textsOf} from './texts'
import {useSubmitOrder} from './use-submit-order'

export function Footer({isCalculating, canSubmit}: {isCalculating: boolean; canSubmit: boolean}) {
  const checkout = useCheckout()
  const {visible, answer, params} = checkout
  const slot = useSlot()
  const [submit, isSubmitting] = useSubmitOrder(checkout)
  // Buyers who left now could order the same again before the answer comes. A balance belongs to an order that exists.
  useBackKey(() => {}, isSubmitting && !params.isBalance)

  const isCurrent = isAnswered(checkout, slot)
  const rules = params.isBalance ? [] : rulesOf(answer)
  const isAgreed = !rules.length || slot.agreementChecked
  const canBuy = visible.canOrder !== false && !isRefused(answer)
  // The reason stays here when the buyer has closed its dialog, and also while the next choice is being calculated.
  const obstacle = isRefused(answer) && (isCurrent || !canSubmit) && answer.buyCanBuyTO?.reason
  // While the backend is asked again, the message stays. Otherwise it would flicker.
  const [hadFailed, setFailed] = useState(false)
  const hasFailed = !isCurrent && (hadFailed || canSubmit)
  if (hasFailed !== hadFailed) setFailed(hasFailed)
  const isWaiting = canBuy && isAgreed && !hasFailed && !canSubmit
  const isSlow = useIsSlow(!!isWaiting)

  const needsDoctor = hasPrescription(params, slot)
  const texts = textsOf(checkout)
  return (
    <>
      <BottomBar
        above={
          (obstacle || needsDoctor || rules.length > 0) && (
            <>
              {!!obstacle && <Text style={styles.failed}>{obstacle}</Text>}
              {needsDoctor && <Text style={styles.notice}>{t('trade.preorder.prescription.notice')}</Text>}
              {rules.length > 0 && <Agreement rules={rules} />}
            </>
          )
        }
        summary={<Summary label={t(texts.label)} hasFailed={hasFailed} isBusy={isCalculating} />}
      >
        <BarButton
          disabled={!canBuy || !isAgreed || !isCurrent || !canSubmit}
          aria-busy={isWaiting && !isSlow} // Otherwise the button would turn pale with each choice.
          loading={isSubmitting}
          onPress={submit}
        >
          {t(texts.button)}
        </BarButton>
      </BottomBar>
      <Loading toast blocks={params.isBalance ? 'content' : 'screen'} visible={isSubmitting} />
    </>
  )
}

interface SummaryProps {
  label: string
  hasFailed: boolean
  isBusy: boolean
}

/** The amount due, or two ways on if the backend couldn't calculate the buyer's latest choices. */
function Summary({label, hasFailed, isBusy}: SummaryProps) {
  const {contract, reload, undo} = useCheckout()
  if (!hasFailed) {
    return (
      <Outdated isOutdated={isBusy}>
        <Text testID="amount-due" style={styles.total}>
          {label}: <Money amount={contract.needPayAmt} size={20} style={styles.amount} />
        </Text>
        <Text style={styles.count}>
          {t('trade.preorder.footer.skuNumLabel', {skuNum: contract.skuTotalCount ?? '-'})}
        </Text>
      </Outdated>
    )
  }
  return (
    <View>
      <Text style={styles.failed}>{t('trade.preorder.footer.notCalculated')}</Text>
      <View style={styles.ways}>
        <Touchable style={styles.way} onPress={undo}>
          <Text style={styles.wayText}>{t('trade.preorder.footer.undo')}</Text>
        </Touchable>
        <Touchable style={styles.way} aria-busy={isBusy} disabled={isBusy} onPress={reload}>
          <Text style={styles.wayText}>{t('common.loadFailed.retry')}</Text>
        </Touchable>
      </View>
    </View>
  )
}
