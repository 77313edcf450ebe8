/*
 * Shows the user's avatar, nickname, birthday and gender, and lets them change the last three. The
 * values come from the common data, which is asked for anew when the page opens. The birthday and
 * the gender are saved from here, while the nickname has its own page. The campaign is asked for
 * here too, and decides both the banner above the rows and the claim button at the foot.
 */
import {useEffect} from 'react'
import {getApiMarketingCampaign} from '@/api/coupon'
import {Avatar} from '@/components/common/avatar'
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {PageContainer} from '@/components/common/page-container'
import {PickerRow} from '@/components/common/picker-row'
import {Section, Sections} from '@/components/common/section'
import {GENDERS} from '@/constants/member'
import {useAnswer} from '@/hooks/use-answer'
import {useReadAgain} from '@/hooks/use-read-again'
import {useSheet} from '@/hooks/use-sheet'
import {Loading} from '@/kit/loading'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatBirthday} from '@/utils/birthday'
import {writeBirthday} from './birthday'
import {ClaimBar} from './reward'
import {RewardBanner} from './reward/banner'
import {useSave} from './use-save'

const BirthdaySheet = laterSheet(() => import('./birthday-sheet'))

/**
 * The place of a gender in `GENDERS` is the code that is saved, so another order there would
 * change its meaning. The picker works with texts, hence `String` and `Number`.
 */
export default function UserProfile() {
  const {user} = useCommonData()
  const {nickname, avatar, userDetail} = user
  // Without details both are undefined: the birthday row stays blank, and the gender picker stands
  // at code 0.
  const {gender, birthday} = userDetail ?? {}
  // The banner shows a placeholder while this is pending, and goes away if the answer has no
  // `campaignId`.
  const campaign = useAnswer(getApiMarketingCampaign)
  const [save, isSaving] = useSave()
  // The sheet is mounted once `key` is above 0. A changed key mounts a fresh one, without what was
  // turned before.
  const {key, open, ...sheet} = useSheet()
  useReadAgain(() => refresh('user'))
  useEffect(() => void refresh('user'), []) // This request sends guests to the login page, from which they come back.

  return (
    <PageContainer title={t('user.userInfo.userInfo')}>
      <Sections>
        {(campaign.isPending || campaign.data?.campaignId) && <RewardBanner isPending={campaign.isPending} />}
        <Section>
          <InfoRow label={t('user.userInfo.avatar')} value={<Avatar src={avatar} size={40} shape="circle" />} />
          <InfoRow
            label={t('user.userInfo.nickname')}
            value={nickname}
            onPress={() => NavigationService.navigate('UpdateName')}
          />
          <InfoRow label={t('user.userInfo.birthday')} value={writeBirthday(birthday)} onPress={open} />
          <PickerRow
            label={t('user.userInfo.sex')}
            placeholder=""
            options={GENDERS.map((name, code) => ({value: String(code), label: t(name)}))}
            chosen={String(gender ?? 0)}
            onChoose={(code) => save({gender: Number(code)})}
          />
        </Section>
      </Sections>
      <ClaimBar campaign={campaign.data} reloadCampaign={campaign.refetch} />
      {key > 0 && (
        <BirthdaySheet
          key={key}
          {...sheet}
          day={formatBirthday(birthday)}
          onChoose={(day) => save({birthday: formatBirthday(day)})}
        />
      )}
      <Loading toast blocks="nothing" visible={isSaving} />
    </PageContainer>
  )
}
