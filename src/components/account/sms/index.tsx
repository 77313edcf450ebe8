import {useState} from 'react'
import {useInterval} from '@/hooks/use-interval'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** The countdown also shows 0, so another code can be requested after 61 seconds. */
const SECONDS = 60

interface Props {
  /** The number that gets the code. Each number has its own wait, so that a mistyped one costs no time. */
  mobile: string
  /** Asks the backend to send the code. Returns false if the person first has to fill in something else. */
  onSendSms: () => Promise<boolean>
}

export function Sms({mobile, onSendSms}: Props) {
  const [waits, setWaits] = useState<{mobile: string; sentAt: number; left: number}[]>([])
  // The time comes from the clock, because timers stop while the person reads the message in another app.
  const tick = () =>
    setWaits((now) =>
      now
        .map((wait) => ({...wait, left: SECONDS - Math.round((Date.now() - wait.sentAt) / 1000)}))
        .filter(({left}) => left >= 0),
    )
  useInterval(tick, waits.length ? 1000 : null)
  const count = waits.find((wait) => wait.mobile === mobile)?.left
  const isWaiting = count !== undefined

  const [send, isBusy] = useSendOnce(async () => {
    if (!(await onSendSms())) return
    setWaits((now) => [...now, {mobile, sentAt: Date.now(), left: SECONDS}])
    Toast.info(t('common.sms.sendSuccess'), 2)
  })
  return (
    <Button
      type="secondary"
      size="small"
      capsule
      disabled={isBusy || isWaiting}
      style={styles.button}
      textStyle={styles.text}
      onPress={send}
    >
      {isWaiting ? t('common.sms.countDown', {count}) : t('common.sms.sendCode')}
    </Button>
  )
}

const styles = createStyle({
  button: {width: 96, height: 32, marginLeft: 12, paddingHorizontal: 4, paddingVertical: 0},
  text: {fontSize: 12, lineHeight: 16, textAlign: 'center'},
})
