/*
 * Asks two questions in a bottom sheet, the way of the refund and whether the freight is paid
 * back, and holds both answers in state that starts undefined. The sheet's button passes them to
 * the caller as one `Way`, but only once both are given. Showing and closing the sheet is left to
 * the caller.
 */
import {useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {FreightChoice} from '../../shared/freight-choice'
import type {REFUND_TYPES} from '../../shared/vocabulary'
import type {Way} from './request'
import {styles} from './style'

interface Props {
  about: string | null | undefined
  visible: boolean
  /**
   * Changes only the value behind the first choice; a return is `RETURN` either way.
   */
  isSent: boolean
  onClose: () => void
  onSubmit: (way: Way) => void
}

/** Asks how an order is refunded. The choice is kept when the sheet closes. */
export function WaySheet({about, visible, isSent, onClose, onSubmit}: Props) {
  const [applyType, setApplyType] = useState<keyof typeof REFUND_TYPES>()
  const [isRefundShipAmt, setRefundShipAmt] = useState<boolean>()

  function submit() {
    if (!applyType) return Toast.info(t('orderManagement.refund.chooseWay'))
    // Compared with undefined, because false is an answer too: the freight isn't paid back.
    // `!isRefundShipAmt` would turn it down.
    if (isRefundShipAmt === undefined) return Toast.info(t('orderManagement.refund.chooseFreight'))
    onSubmit({applyType, isRefundShipAmt})
  }
  return (
    <BottomSheet
      about={about}
      visible={visible}
      title={t('orderManagement.refund.way')}
      onClose={onClose}
      style={styles.sheet}
      footerProps={{btnText: t('trade.asApply.submit'), onPress: submit, onCancel: onClose}}
    >
      <Choices
        question={t('orderManagement.refund.way')}
        choices={[
          {value: isSent ? 'ONLY_REFUND_SHIPPED' : 'ONLY_REFUND_NOT_SHIP', label: t('trade.afterSales.refundOnly')},
          {value: 'RETURN', label: t('trade.afterSales.returnRefund')},
        ]}
        chosen={applyType}
        onChoose={setApplyType}
      />
      <Text role="heading" style={styles.question}>
        {t('orderManagement.refund.freight')}
      </Text>
      <FreightChoice chosen={isRefundShipAmt} onChoose={setRefundShipAmt} />
    </BottomSheet>
  )
}
