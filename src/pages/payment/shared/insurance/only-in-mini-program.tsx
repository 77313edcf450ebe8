import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

/** Shown when a link has opened the page on a phone, which can't ask the insurer. */
export const OnlyInMiniProgram = () => (
  <NoData
    kind="money"
    text={t('trade.insurance.inMiniProgram')}
    actions={[{text: t('common.modal.backBtn'), onPress: NavigationService.goBack}]}
  />
)
