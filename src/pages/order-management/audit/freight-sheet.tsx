import {useState} from 'react'
import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {RadioList} from '@/pages/order-management/shared/fields/radio-list'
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
    if (isRefunded === undefined) Toast.info(t('orderManagement.audit.chooseFreight'))
    else onSubmit(isRefunded)
  }
  const buttons = (
    <SheetButtons>
      <Button type="secondary" capsule style={styles.button} onPress={onClose}>
        {t('common.modal.cancelBtn')}
      </Button>
      <Button type="primary" capsule loading={isBusy} disabled={isBusy} style={styles.button} onPress={submit}>
        {t('member.comment.submit')}
      </Button>
    </SheetButtons>
  )
  const title = t('orderManagement.audit.freight')
  return (
    <BottomSheet {...{visible, title, onClose}} footerProps={{renderFooter: () => buttons}} style={styles.freight}>
      <View style={styles.choices}>
        <RadioList
          aria-label={title}
          options={[
            {label: t('orderManagement.audit.freightBack'), value: true},
            {label: t('orderManagement.audit.freightKept'), value: false},
          ]}
          value={isRefunded}
          onChange={choose}
        />
      </View>
    </BottomSheet>
  )
}
