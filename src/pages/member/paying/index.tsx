import {getPaidServiceItem, postApiMemberWebProfilePaidQuery} from '@/api/member/profile'
import {sendWith, withOptionsOfNow} from '@/api/request'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Section} from '@/components/common/section'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {askToCheck, limitWait} from '@/hooks/pending-changes'
import {useReadAgain} from '@/hooks/use-read-again'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {DarkBand, DarkPage} from '@/pages/member/shared/rights/dark-page'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {PayingCard} from './paying-card'
import {PayingRights} from './paying-rights'
import {styles} from './style'

/** Asks once more if the first answer gets lost, because whoever has bought the membership elsewhere would pay twice. */
async function askForMembership() {
  if (!getCommonData().user.id) return
  const ask = withOptionsOfNow(() => refresh(['memberInfo']))
  const [{memberInfo}] = await ask()
  if (!memberInfo) await ask()
}

const isMember = ({paidServiceRecord}: CommonData['memberInfo']) =>
  paidServiceRecord?.paidServiceRecordStatusDict === 'ENABLED'

/** The paid membership is sold as an item, so the user goes through the usual checkout. */
function useBuyMembership() {
  const {retailFormatId = 1} = useCommonData().memberInfo
  const isStillShown = useStillShown()
  return useSendOnce(async () => {
    const wasMember = isMember(getCommonData().memberInfo)
    const [service] = await Promise.all([
      postApiMemberWebProfilePaidQuery({paidServiceStatusDict: 'ENABLED', retailFormatId}),
      // Without a login the press goes on, because the purchase asks for it anyway.
      limitWait(sendWith({preventToLogin: true}, askForMembership)),
    ])
    const {item, shop} = (await getPaidServiceItem(service?.id ?? 1)) ?? {}
    if (!(await isStillShown())) return
    // Whoever has bought the membership on another phone would pay twice.
    if (!wasMember && isMember(getCommonData().memberInfo)) return askToCheck(t('common.request.pageChanged'))
    if (item) NavigationService.push('ItemDetailWithoutId', {itemId: item.id, shopId: shop?.id})
    else Toast.fail(t('user.member.payingMemberProductNotFound'), 3)
  })
}

const onShow = () => void askForMembership()

export default function PayingMembership() {
  // Only a new answer tells whether the user has bought the membership since the last one, here or elsewhere.
  useScreenFocusEffect(onShow)
  useReadAgain(askForMembership, true)
  const {memberInfo} = useCommonData()
  const paidServiceRecord = memberInfo.paidServiceRecord ?? {}
  const isEffective = isMember(memberInfo)
  const [buy, isBusy] = useBuyMembership()
  const renew = (
    <BottomBar>
      <BarButton loading={isBusy} onPress={buy}>
        {t('user.member.payingMemberRenewNow')}
      </BarButton>
    </BottomBar>
  )
  return (
    <DarkPage title={t('user.member.payingMemberCenter')} bar={isEffective && renew}>
      <DarkBand>
        <PayingCard record={paidServiceRecord} isEffective={isEffective} />
      </DarkBand>
      <PayingRights isEffective={isEffective} />
      {!isEffective && (
        <Button type="primary" capsule loading={isBusy} style={styles.open} onPress={buy}>
          {t('user.member.payingMemberOpenNow')}
        </Button>
      )}
      {!!paidServiceRecord.desc && (
        <Section>
          <WithHeightWebView source={{html: paidServiceRecord.desc}} />
        </Section>
      )}
    </DarkPage>
  )
}
