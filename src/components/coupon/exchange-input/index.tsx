import {useState} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {postApiCouponWebCouponReceiveCoupon} from '@/api/coupon'
import {exchangeCard} from '@/api/gift-cards'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {InputItem} from '@/kit/input-item'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

/** How long a code may be. */
export const CODE_LENGTH = {minLength: 8, maxLength: 20}
const {minLength, maxLength} = CODE_LENGTH

interface Kind {
  placeholder: MessageId
  button: MessageId
  empty: MessageId
  wrongLength: MessageId
  exchange: (code: string) => Promise<unknown>
}

const kinds = {
  coupon: {
    placeholder: 'common.exchangeInput.couponPlaceholder',
    button: 'common.exchangeInput.exchange',
    empty: 'common.exchangeInput.couponEmpty',
    wrongLength: 'common.exchangeInput.couponError',
    exchange: (couponCode) => postApiCouponWebCouponReceiveCoupon({couponCode}),
  },
  card: {
    placeholder: 'common.exchangeInput.cardPlaceholder',
    button: 'common.exchangeInput.bind',
    empty: 'common.exchangeInput.cardEmpty',
    wrongLength: 'common.exchangeInput.cardError',
    exchange: (resourceCode) => exchangeCard({resourceCode}),
  },
} satisfies Record<string, Kind>

interface Props {
  /** What the code becomes: a coupon or a gift card. */
  type?: keyof typeof kinds
  /** Stands there from the start. */
  initialCode?: string | undefined
  /** Gets what sends the code, once that can be one. The button is busy until the promise that this returns has ended. */
  onExchange: (send: () => Promise<unknown>) => unknown
  style?: StyleProp<ViewStyle>
}

/** A line for a code, and the button that exchanges it. */
export function ExchangeInput({type = 'coupon', initialCode = '', onExchange, style}: Props) {
  const [code, setCode] = useState(initialCode)
  const {placeholder, button, empty, wrongLength, exchange}: Kind = kinds[type]

  const [press, isBusy] = useSendOnce(() => {
    const {length} = code.trim()
    if (!length) return Toast.info(t(empty), 2)
    if (length < minLength || length > maxLength) return Toast.info(t(wrongLength, CODE_LENGTH), 2)
    return onExchange(async () => {
      await exchange(code)
      setCode('')
    })
  })

  return (
    <View style={[styles.row, style]}>
      <View style={styles.field}>
        <InputItem
          alignment="left"
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={maxLength}
          placeholder={t(placeholder)}
          value={code}
          style={styles.input}
          inputStyle={styles.text}
          onChange={setCode}
        />
      </View>
      <Button capsule type="primary" loading={isBusy} style={styles.button} textStyle={styles.text} onPress={press}>
        {t(button)}
      </Button>
    </View>
  )
}
