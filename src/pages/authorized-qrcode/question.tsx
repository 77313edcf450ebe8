/*
 * Asks whether the computer may sign in to the account shown, and sends the user's yes or no. Both
 * buttons go through `answer`, which gets the request to send as its argument. If it succeeds, the
 * page closes. If it fails, the page stays for another try, and after a yes that may have worked
 * all the same, the warning changes.
 */
import {useState} from 'react'
import {mayBeDone} from '@/api/request'
import {
  postApiUserWebQrcodeAuthorize as login,
  postApiUserWebQrcodeCancelAuthorize as cancelLogin,
} from '@/api/user/qr-code'
import {Scroller} from '@/components/common/scroller'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {useSettled} from '@/kit/use-settled'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {accountNameOf} from '@/services/login/account-name'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import {styles} from './style'

/**
 * A stranger may send the code of their own computer to get into the user's account. So the question says what a yes
 * means.
 */
export function Question({uid}: {uid: string}) {
  const {user} = useCommonData()
  // Guards only the yes, which a second tap meant for the page before could hit by accident. The
  // no works at once.
  const hasSettled = useSettled(useIsScreenShown())
  // Holds the request that was sent last, so that only its button shows the spinner while both are
  // disabled.
  const [pressed, setPressed] = useState<typeof login>()
  const [mayBeLoggedIn, setMayBeLoggedIn] = useState(false)

  // Both buttons share one guard, since the computer takes only one answer.
  const [answer, isBusy, isStillShown] = useSendOnce(async (send: typeof login) => {
    // React calls a function that is passed to a setter, so `setPressed(send)` would send a
    // request. The wrapper returns the function to store instead.
    setPressed(() => send)
    try {
      await send({uid})
    } catch (error) {
      // The answer to a yes can get lost after the backend has acted on it. This is never reset,
      // since a later no that fails doesn't settle the question.
      if (send === login && mayBeDone(error)) setMayBeLoggedIn(true)
      // Thrown again so that a failure skips the way back below and reaches useSendOnce.
      throw error
    }
    // The user may have left while waiting, and going back then would close some other page.
    if (await isStillShown()) NavigationService.goBack()
  })

  return (
    <Scroller contentContainerStyle={styles.page}>
      <Image source={require('@/images/computer-login.webp')} style={styles.picture} />
      <Text style={styles.question}>{t('common.webLogin.question')}</Text>
      <Text style={styles.account}>{accountNameOf(user)}</Text>
      <Text style={styles.warning}>{t(mayBeLoggedIn ? 'common.webLogin.unsure' : 'common.webLogin.warning')}</Text>
      <Button
        type="primary"
        loading={isBusy && pressed === login}
        disabled={isBusy}
        style={styles.button}
        textStyle={styles.confirm}
        onPress={() => hasSettled && answer(login)}
      >
        {t('common.webLogin.confirm')}
      </Button>
      <Button
        loading={isBusy && pressed === cancelLogin}
        disabled={isBusy}
        style={styles.button}
        textStyle={styles.cancel}
        onPress={() => answer(cancelLogin)}
      >
        {t('common.webLogin.cancel')}
      </Button>
    </Scroller>
  )
}
