import {ExchangeInput} from '@/components/coupon/exchange-input'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {styles} from './style'

interface Props {
  code?: string | undefined
  onBound: () => unknown
}

/** Adds a gift card to the buyer's account by its code. That can't be undone, so the buyer is asked first. */
export const BindCard = ({code, onBound}: Props) => (
  <ExchangeInput
    key={code}
    type="card"
    initialCode={code}
    style={styles.bind}
    onExchange={async (send, about) => {
      if (!(await askYesNo(t('trade.selectCard.bindModal.title'), null, {about, isOkFilled: true}))) return
      await send()
      Toast.success(t('trade.selectCard.bindSuccessfully'), 1)
      await onBound()
    }}
  />
)
