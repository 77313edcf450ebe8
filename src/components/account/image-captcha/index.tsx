import {useEffect, useEffectEvent, useImperativeHandle} from 'react'
import type {Ref} from 'react'
import {View} from 'react-native'
import {sendWith} from '@/api/request'
import {getApiUserWebGetCaptcha} from '@/api/user/login'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

export interface ImageCaptchaHandle {
  /**
   * Loads another picture. The backend accepts each picture only once. A failure shows no message, because people are
   * reading why their code wasn't sent.
   */
  refresh(): void
}

interface Props {
  /** Called with the token of each new picture. The backend needs it together with the copied letters. */
  getToken: (token: string) => void
  ref?: Ref<ImageCaptchaHandle>
}

export function ImageCaptcha({getToken, ref}: Props) {
  const {data, isError, refetch} = useAnswer(getApiUserWebGetCaptcha, undefined, {once: true})
  const report = useEffectEvent(getToken)
  useEffect(() => {
    if (data) report(data.token)
  }, [data])
  useImperativeHandle(ref, () => ({refresh: () => void sendWith({quiet: true}, refetch)}), [refetch])
  return (
    <Touchable aria-label={t('common.captcha.another')} style={styles.reach} onPress={() => refetch()}>
      <View style={styles.frame}>
        {data && <CommonImage isEndpoint source={{uri: data.imageUrl}} resizeMode="stretch" style={styles.picture} />}
        {!data && isError && <Text style={styles.retry}>{t('common.loadFailed.retry')}</Text>}
      </View>
    </Touchable>
  )
}

const styles = createStyle({
  reach: {marginVertical: -6, paddingVertical: 6},
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 32,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '$skeletonBackground',
  },
  picture: {width: 96, height: 32},
  retry: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
})
