import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {
  getApiUserWebQrcodeResolveByUid as resolveCode,
  postApiUserWebQrcodeAuthorize as login,
  postApiUserWebQrcodeCancelAuthorize as cancelLogin,
} from '@/api/user/qr-code'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {Button} from '@/kit/button'
import {Image} from '@/kit/image'
import {defineMessages, FormattedMessage, useIntl} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    AuthorizedQrcode: {uid?: string}
  }
}

const texts = defineMessages({
  title: {id: 'common.webLogin.title', defaultMessage: '扫码登录'},
  question: {id: 'common.webLogin.question', defaultMessage: '账号电脑端登录确认'},
  confirm: {id: 'common.webLogin.confirm', defaultMessage: '确认登录电脑端'},
  cancel: {id: 'common.webLogin.cancel', defaultMessage: '取消登录'},
})

/** Signs in a computer that shows a code to the phone. */
export default function AuthorizedQrcode() {
  const {formatMessage} = useIntl()
  const {uid} = useRouteParams<'AuthorizedQrcode'>()
  const isAnswered = useRef(false)
  const [sending, setSending] = useState<typeof login>()

  useEffect(() => {
    if (uid) resolveCode({uid}, {quiet: true}).catch(() => {}) // the answer below matters, and reports what is wrong
  }, [uid])

  /** The computer takes one answer. A second press counts only if the first one failed. */
  async function answer(send: typeof login) {
    if (isAnswered.current) return
    isAnswered.current = true
    setSending(() => send)
    try {
      await send({uid})
      NavigationService.pop()
    } catch {
      isAnswered.current = false
      setSending(undefined)
    }
  }

  return (
    <PageContainer title={formatMessage(texts.title)}>
      <View style={styles.page}>
        <Image source={require('@/images/computer-login.webp')} style={styles.picture} />
        <FormattedMessage {...texts.question} style={styles.question} />
        <Button
          type="primary"
          loading={sending === login}
          style={styles.button}
          textStyle={styles.confirm}
          onPress={() => answer(login)}
        >
          {formatMessage(texts.confirm)}
        </Button>
        <Button
          loading={sending === cancelLogin}
          style={styles.button}
          textStyle={styles.cancel}
          onPress={() => answer(cancelLogin)}
        >
          {formatMessage(texts.cancel)}
        </Button>
      </View>
    </PageContainer>
  )
}
