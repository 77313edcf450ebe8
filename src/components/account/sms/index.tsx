import {useEffect, useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** Another code can be asked for after the one second in which this many has become 0. */
const SECONDS = 60

interface Props {
  /** Has the code sent. The countdown begins if the answer says so: it is neither empty nor holds an `error`. */
  onSendSms: () => Promise<unknown>
}

const isSent = (answer: unknown) => !!answer && !(typeof answer === 'object' && 'error' in answer && answer.error)

/** Asks for a text message with a code, and then makes the person wait before the next. */
export function Sms({onSendSms}: Props) {
  const [count, setCount] = useState<number>()
  const isWaiting = count !== undefined
  useEffect(() => {
    if (!isWaiting) return
    const sentAt = Date.now()
    // By the clock: it goes on while the person reads the message in another app.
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
