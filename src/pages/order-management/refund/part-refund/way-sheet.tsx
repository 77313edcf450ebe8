import {useState} from 'react'
import {View} from 'react-native'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import type {REFUND_TYPES} from '../../shared/vocabulary'
import type {Way} from './request'
import {styles} from './style'

interface Props {
  visible: boolean
  isSent: boolean
  onClose: () => void
  onSubmit: (way: Way) => void
}

/** Asks how an order is refunded. What was chosen stays when the sheet closes. */
export function WaySheet({visible, isSent, onClose, onSubmit}: Props) {
  const [applyType, setApplyType] = useState<keyof typeof REFUND_TYPES>()
  const [isRefundShipAmt, setRefundShipAmt] = useState<boolean>()

  function submit() {
    if (!applyType) return Toast.info(t('orderManagement.refund.chooseWay'))
    if (isRefundShipAmt === undefined) return Toast.info(t('orderManagement.refund.chooseFreight'))
    onSubmit({applyType, isRefundShipAmt})
  }
  return (
    <BottomSheet
      visible={visible}
      title={t('orderManagement.refund.way')}
      onClose={onClose}
      style={styles.sheet}
      footerProps={{btnText: t('trade.asApply.submit'), onPress: submit, onCancel: onClose}}
    >
      <Choices
        question="orderManagement.refund.way"
        choices={[
          [isSent ? 'ONLY_REFUND_SHIPPED' : 'ONLY_REFUND_NOT_SHIP', 'trade.afterSales.refundOnly'],
          ['RETURN', 'trade.afterSales.returnRefund'],
        ]}
        chosen={applyType}
        onChoose={setApplyType}
      />
      <Text role="heading" style={styles.question}>
        {t('orderManagement.refund.freight')}
      </Text>
      <Choices
        question="orderManagement.refund.freight"
        choices={[
          [true, 'orderManagement.refund.withFreight'],
          [false, 'orderManagement.refund.withoutFreight'],
        ]}
        chosen={isRefundShipAmt}
        onChoose={setRefundShipAmt}
      />
    </BottomSheet>
  )
}

interface ChoicesProps<Value> {
  question: MessageId
  choices: [Value, MessageId][]
  chosen: Value | undefined
  onChoose: (value: Value) => void
}

const Choices = <Value,>({question, choices, chosen, onChoose}: ChoicesProps<Value>) => (
  <View role="radiogroup" aria-label={t(question)}>
    {choices.map(([value, text]) => (
      <Radio.RadioItem key={text} checked={value === chosen} onChange={() => onChoose(value)}>
        {t(text)}
      </Radio.RadioItem>
    ))}
  </View>
)
