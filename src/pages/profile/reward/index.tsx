/*
 * Lets the buyer claim the campaign's reward and shows what they got. A press asks for the newest
 * record, saves defaults for the optional fields, checks the required ones and only then sends the
 * claim. The dialog is mounted apart from the button, so it stays when the button goes.
 */
import {useState} from 'react'
import {forSamePerson} from '@/api/changes'
import {claimProfileReward} from '@/api/coupon'
import type {getApiMarketingCampaign, ProfileReward} from '@/api/coupon'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {askUser} from '../ask-user'
import {Award} from './award'
import {fillDefaults, getMissing} from './profile'

interface Props {
  campaign: Awaited<ReturnType<typeof getApiMarketingCampaign>> | undefined
  reloadCampaign: () => Promise<unknown>
}

/** A button at the foot of the page. It disappears once the buyer has claimed the reward. */
export function ClaimBar({campaign, reloadCampaign}: Props) {
  const [reward, setReward] = useState<ProfileReward>({})
  const {key, open, ...sheet} = useSheet()
  const {campaignId, isJoinCampaign} = campaign ?? {}

  const [claim, isBusy] = useSendOnce(async (id: number) => {
    const user = await askUser()
    // Nobody logged in, so nothing is sent.
    if (!user) return
    await forSamePerson(fillDefaults(user))
    // The record from before the defaults will do, as they touch only the picture and the gender,
    // which aren't checked here.
    const missing = getMissing(user)
    if (missing) return void Toast.fail(t('user.profileReward.missing', {field: t(missing)}))
    const answer = await claimProfileReward({campaignId: id})
    // An absent number of beans becomes NaN, which isn't above 0, so an empty reward opens no
    // dialog.
    if (answer && (Number(answer.healthPoint) > 0 || answer.couponPrize?.length)) {
      setReward(answer)
      open()
    } else Toast.info(t('user.profileReward.none'))
    // Brings the new `isJoinCampaign`, which hides the button.
    await reloadCampaign()
  })

  return (
    <>
      {!!campaignId && !isJoinCampaign && (
        <BottomBar>
          <BarButton loading={isBusy} onPress={() => claim(campaignId)}>
            {t('user.profileReward.claim')}
          </BarButton>
        </BottomBar>
      )}
      {key > 0 && <Award key={key} {...sheet} reward={reward} />}
    </>
  )
}
