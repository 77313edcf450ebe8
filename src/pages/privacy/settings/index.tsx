/*
 * Offers two switches: personal recommendations and the consent to the privacy policy. The first
 * shows the user in the common data; a press sends the change, checks with the backend if the
 * answer was lost, and only then writes the new value there. The second has a state of its own and
 * asks in a dialog first, because withdrawing the consent closes the app.
 */
import {useState} from 'react'
import {postAutoRecommendUpdate} from '@/api/user/account'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useReadAgain} from '@/hooks/use-read-again'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Modal} from '@/kit/modal'
import {exitApp} from '@/platform/app-exit'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {withdrawConsent} from '@/services/consent'
import {findIfLost, tellMore} from '@/services/failures'
import {t} from '@/services/intl'
import {useScreenFocusEffect} from '@/services/navigation'
import {styles} from './style'

const reloadUser = async () => {
  // A guest has no user to load, so nothing is sent.
  if (getCommonData().user.id) await refresh(['user'])
}
/**
 * Defined outside the component, so it is the same function on every render.
 */
const onShow = () => void reloadUser()

/**
 * Recommendations are on unless the backend holds the text 'false'. A missing user detail, a
 * missing field and any other value all count as on.
 */
const isRecommendedTo = ({extra}: CommonData['user']) => extra?.enableAutoRecommend !== 'false'

export default function PrivacySetting() {
  useScreenFocusEffect(onShow)
  // The switch shows the backend's value, so it moves only after the change has been saved.
  const isRecommending = isRecommendedTo(useCommonData().user)
  const [recommend, isBusy, isStillShown] = useSendOnce(async (enableAutoRecommend: boolean) => {
    // If the answer is lost, the second function loads the user again and compares the saved value
    // with the wanted one. A match means that the change has arrived, and the press counts as
    // successful.
    await findIfLost(postAutoRecommendUpdate({enableAutoRecommend}), async () => {
      await refresh(['user'])
      return isRecommendedTo(getCommonData().user) === enableAutoRecommend
    })
    // It must be a text: `isRecommendedTo` compares with 'false', so a boolean false would read as
    // on.
    const extra = {enableAutoRecommend: String(enableAutoRecommend)}
    // Spreading the current `extra` keeps the user's other settings.
    await refresh('user', (now) => ({...now, extra: {...now.extra, ...extra}}))
  })
  // A press that has failed may have moved the switch all the same. People must know, or their next press undoes it.
  // `useCountChanges` would count too early here, because the common data are drawn before other answers.
  useReadAgain(async () => {
    // Must be read before the reload, which overwrites the value that it is compared with.
    const wasRecommending = isRecommendedTo(getCommonData().user)
    await reloadUser()
    const hasMoved = isRecommendedTo(getCommonData().user) !== wasRecommending
    if (hasMoved && (await isStillShown())) tellMore(t('common.request.pageChanged'))
  })

  const [hasConsent, setConsent] = useState(true)
  async function withdraw(close: () => void) {
    // The order matters: if this fails, the switch, the dialog and the app stay as they are.
    await withdrawConsent()
    setConsent(false)
    close()
    await exitApp()
  }
  // Pressing the switch only opens the dialog; the switch itself moves once `withdraw` has
  // succeeded.
  const askToWithdraw = () =>
    Modal.alert({
      title: t('privacy.settings.leaving.title'),
      remark: t('privacy.settings.leaving'),
      actions: [
        {text: t('privacy.settings.stay'), escape: true, style: styles.stay, onPress: (close) => close()},
        {
          text: t('privacy.settings.leave'),
          style: styles.leave,
          // A failure is logged and leaves the dialog open, so the same button can be pressed
          // again.
          onPress: (close) => withdraw(close).catch(console.error),
        },
      ],
    })

  return (
    <PageContainer title={t('privacy.settings.title')}>
      <Loading toast visible={isBusy} />
      <Sections>
        <Section>
          <InfoRow
            label={t('privacy.settings.recommend')}
            hint={t('privacy.settings.recommend.hint')}
            toggle={{value: isRecommending, onChange: recommend}}
          />
          <InfoRow
            label={t('privacy.settings.consent')}
            hint={t('privacy.settings.consent.hint')}
            toggle={{value: hasConsent, onChange: askToWithdraw}}
          />
        </Section>
      </Sections>
    </PageContainer>
  )
}
