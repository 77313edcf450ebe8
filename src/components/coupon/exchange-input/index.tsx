/*
 * A text field with a button that exchanges a coupon code or binds a card. The type picks the
 * texts and the request from `kinds`. A press checks the code and then hands the caller a function
 * that sends it, so the caller decides when to send and what follows.
 */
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

/**
 * Both ends are allowed. The object also fills in the numbers in the message about a wrong length.
 */
export const CODE_LENGTH = {minLength: 8, maxLength: 20}
const {minLength, maxLength} = CODE_LENGTH

interface Kind {
  placeholder: MessageId
  button: MessageId
  empty: MessageId
  wrongLength: MessageId
  exchange: (code: string) => Promise<unknown>
}

/**
 * `satisfies` checks each entry but keeps the exact keys, so the `type` prop accepts only `coupon`
 * and `card`. A new key here becomes a new type.
 */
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
  type?: keyof typeof kinds
  /**
   * Read only on the first render. A later change doesn't replace what is in the field.
   */
  initialCode?: string | undefined
  /**
   * Called with a function that sends the code, once the code's length is valid. The button is busy until the returned
   * promise ends.
   */
  onExchange: (send: () => Promise<unknown>, code: string) => unknown
  style?: StyleProp<ViewStyle>
}

export function ExchangeInput({type = 'coupon', initialCode = '', onExchange, style}: Props) {
  const [code, setCode] = useState(initialCode)
  const {placeholder, button, empty, wrongLength, exchange}: Kind = kinds[type]

  // Return the promise of `onExchange`, or the button would stop being busy while the request
  // still runs.
  const [press, isBusy] = useSendOnce(() => {
    const wanted = code.trim() // A pasted code can bring blanks with it.
    const {length} = wanted
    // An empty code is checked first, because it would otherwise get the message about the length.
    if (!length) return Toast.info(t(empty), 2)
    // `initialCode` enters the state unchecked, so the upper limit must be tested here as well as
    // in the input.
    if (length < minLength || length > maxLength) return Toast.info(t(wrongLength, CODE_LENGTH), 2)
    // Nothing is sent until the caller calls this function. The field is cleared only after a
    // success, so a refused code stays there to be corrected.
    return onExchange(async () => {
      await exchange(wanted)
      setCode('')
    }, wanted)
  })

  return (
    <View style={[styles.row, style]}>
      <View style={styles.field}>
        <InputItem
          alignment="left"
          keyboardType="ascii-capable"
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
