import {useEffect, useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** The countdown also shows 0, so another code can be requested after 61 seconds. */
const SECONDS = 60

interface Props {
  /** Asks the backend to send the code. The countdown begins unless the answer is empty or has an `error`. */
  onSendSms: () => Promise<unknown>
}

const isSent = (answer: unknown) => !!answer && !(typeof answer === 'object' && 'error' in answer && answer.error)

export function Sms({onSendSms}: Props) {
  const [count, setCount] = useState<number>()
  const isWaiting = count !== undefined
  useEffect(() => {
    if (!isWaiting) return
    const sentAt = Date.now()
    // The time comes from the clock, because timers stop while the person reads the message in another app.
    const tick = () => {
      const left = SECONDS - Math.round((Date.now() - sentAt) / 1000)
      setCount(left < 0 ? undefined : left)
    }
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [isWaiting])

  const [send, isBusy] = useSendOnce(async () => {
    if (!isSent(await onSendSms())) return
    setCount(SECONDS)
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
