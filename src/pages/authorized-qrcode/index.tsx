import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {
  getApiUserWebQrcodeResolveByUid as resolveCode,
  postApiUserWebQrcodeAuthorize as login,
  postApiUserWebQrcodeCancelAuthorize as cancelLogin,
} from '@/api/user/qr-code'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    AuthorizedQrcode: {uid?: string}
  }
}

/** Signs in a computer that shows a code to the phone. */
export default function AuthorizedQrcode() {
  const {uid} = useRouteParams<'AuthorizedQrcode'>()
  const [pressed, setPressed] = useState<typeof login>()

  useEffect(() => {
    if (uid) resolveCode({uid}, {quiet: true}).catch(() => {}) // the answer below matters, and reports what is wrong
  }, [uid])

  // The computer takes one answer, whichever button gives it.
  const [answer, isBusy, isStillShown] = useSendOnce(async (send: typeof login) => {
    setPressed(() => send)
    await send({uid})
    if (await isStillShown()) NavigationService.pop()
  })

  return (
    <PageContainer title={t('common.webLogin.title')}>
      <View style={styles.page}>
        <Image source={require('@/images/computer-login.webp')} style={styles.picture} />
        <Text style={styles.question}>{t('common.webLogin.question')}</Text>
        <Button
          type="primary"
          loading={isBusy && pressed === login}
          style={styles.button}
          textStyle={styles.confirm}
          onPress={() => answer(login)}
        >
          {t('common.webLogin.confirm')}
        </Button>
        <Button
          loading={isBusy && pressed === cancelLogin}
          style={styles.button}
          textStyle={styles.cancel}
          onPress={() => answer(cancelLogin)}
        >
          {t('common.webLogin.cancel')}
        </Button>
      </View>
    </PageContainer>
  )
}
