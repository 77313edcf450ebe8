import {useState} from 'react'
import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {OneOf} from '@/components/common/form-section/one-of'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  visible: boolean
  isBusy: boolean
  onClose: () => void
  onSubmit: (isRefundShipAmt: boolean) => void
}

/** Before an after-sale is approved: whether the buyer also gets the delivery fee back. It remembers what was chosen. */
export function FreightSheet({visible, isBusy, onClose, onSubmit}: Props) {
  const [isRefunded, choose] = useState<boolean>()
  const submit = () => {
    if (isRefunded === undefined) Toast.info(t('orderManagement.refund.chooseFreight'))
    else onSubmit(isRefunded)
  }
  const title = t('orderManagement.refund.freight')
  return (
    <BottomSheet
      {...{visible, title, onClose}}
      footerProps={{
        btnText: t('member.comment.submit'),
        loading: isBusy,
        disabled: isBusy,
        onPress: submit,
        onCancel: onClose,
      }}
      style={styles.freight}
    >
      <View style={styles.choices}>
        <OneOf
          isList
          aria-label={title}
          options={[
            {label: t('orderManagement.refund.withFreight'), value: true},
            {label: t('orderManagement.refund.withoutFreight'), value: false},
          ]}
          value={isRefunded}
          onChange={choose}
        />
      </View>
    </BottomSheet>
  )
}
