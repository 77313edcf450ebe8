import {isUnanswered} from '@/api/request'
import {ExchangeInput} from '@/components/coupon/exchange-input'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {styles} from './style'

interface Props {
  /** Of a card that was just bought. */
  code?: string | undefined
  onBound: () => unknown
}

/** Ties a card to the buyer's account by its code. That can't be undone, so they are asked first. */
export const BindCard = ({code, onBound}: Props) => (
  <ExchangeInput
    key={code}
    type="card"
    initialCode={code}
    style={styles.bind}
    onExchange={async (send) => {
      if (!(await askYesNo(t('trade.selectCard.bindModal.title'), null, {activeOk: true}))) return
      try {
        await send()
      } catch (error) {
        if (isUnanswered(error)) await onBound() // perhaps it has arrived: then the card shows
        throw error
      }
      Toast.success(t('trade.selectCard.bindSuccessfully'), 1)
      await onBound()
    }}
  />
)
