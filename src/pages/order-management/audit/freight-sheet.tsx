/*
 * Holds the choice about the delivery fee and passes it to the parent on submit; the parent
 * controls whether the sheet is visible and busy.
 */
import {useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Toast} from '@/kit/toast'
import {FreightChoice} from '@/pages/order-management/shared/freight-choice'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  about: string
  visible: boolean
  isBusy: boolean
  onClose: () => void
  onSubmit: (isRefundShipAmt: boolean) => void
}

/** Asks whether the buyer also gets the delivery fee back. The choice is kept when the sheet closes. */
export function FreightSheet({about, visible, isBusy, onClose, onSubmit}: Props) {
  // Undefined until the staff choose, so that neither answer is preset and a submit without a
  // choice only brings up a hint.
  const [isRefunded, choose] = useState<boolean>()
  // Doesn't close the sheet, which stays open and shows the loading state while the parent sends.
  const submit = () => {
    if (isRefunded === undefined) Toast.info(t('orderManagement.refund.chooseFreight'))
    else onSubmit(isRefunded)
  }
  return (
    <BottomSheet
      {...{about, visible, onClose}}
      title={t('orderManagement.refund.freight')}
      footerProps={{
        btnText: t('member.comment.submit'),
        loading: isBusy,
        onPress: submit,
        onCancel: onClose,
      }}
      style={styles.freight}
    >
      <FreightChoice chosen={isRefunded} onChoose={choose} />
    </BottomSheet>
  )
}
