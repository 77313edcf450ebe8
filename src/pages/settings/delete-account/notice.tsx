/*
 * Shows what a user loses by deleting the account and holds back the next step until the terms are
 * agreed to. The tick is local state, but the route's `confirm` parameter can set it too: agreeing
 * at the end of the article leads back here with new params, from which the tick is taken again
 * during the render. The button calls `onAgree` and leaves it to the parent what happens then.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {SubmitButton} from '@/components/account/submit-button'
import {Icon} from '@/components/common/icon'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {maskMobile} from '@/utils/mask'
import {checkbox, styles} from './style'

/**
 * Translation keys, which `t` turns into texts at each render. Each one is also the React key of
 * its line, so none may occur twice.
 */
const losses = [
  'user.destroyAccount.unableToUseService',
  'user.destroyAccount.lostIDInformation',
  'user.destroyAccount.lostTradeInformation',
  'user.destroyAccount.lostShopCard',
] as const

interface Props {
  mobile: string
  /** The page's parameters. They are a new object whenever the user returns from the terms. */
  params: Pick<RouteParams['DestroyAccount'], 'confirm'>
  onAgree: () => void
}

export function Notice({mobile, params, onAgree}: Props) {
  const {destroyAccountId = ''} = useAppConfig()
  const [isAgreed, setAgreed] = useState(!!params.confirm?.isAgreed)
  const [shownParams, setShownParams] = useState(params)
  // Setting state during the render makes React start over before it shows the outdated tick,
  // which an effect would let through for a moment. The comparison is by identity, and storing the
  // new params ends it. A parent that built a new object for each of its renders would wipe out
  // the tick the user has set by hand.
  if (params !== shownParams) {
    setShownParams(params)
    setAgreed(!!params.confirm?.isAgreed)
  }

  const openTerms = () =>
    NavigationService.navigate('Article', {
      articleId: destroyAccountId,
      title: {text: t('user.destroyAccount.cancellationAgreement')},
      // This button stands at the end of the article, agrees to the terms and leads back here.
      buttons: ['destroyAccountBtn'],
    })

  return (
    <>
      <View style={styles.head}>
        <Icon type="warning" size={56} style={styles.icon} />
        <Text style={styles.whose}>{t('user.destroyAccount.bindAccountLogout', {mobile: maskMobile(mobile)})}</Text>
      </View>
      <Section>
        <Text style={styles.warning}>{t('user.destroyAccount.logoutWarning')}</Text>
        {losses.map((loss) => (
          <Text key={loss} style={styles.loss}>
            {t(loss)}
          </Text>
        ))}
      </Section>
      <View style={styles.consent}>
        <Checkbox checked={isAgreed} onChange={setAgreed} styles={checkbox}>
          {t('user.destroyAccount.applyLogoutAndAgreement')}
        </Checkbox>
        <Touchable role="link" style={styles.terms} onPress={openTerms}>
          <Text style={styles.termsText}>{t('《user.destroyAccount.cancellationAgreement》')}</Text>
        </Touchable>
      </View>
      <SubmitButton disabled={!isAgreed} onPress={onAgree}>
        {t('user.destroyAccount.nextStep')}
      </SubmitButton>
    </>
  )
}
