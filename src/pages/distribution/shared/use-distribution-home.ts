import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import type {DistributionConfig} from '@/api/distribute/distributor'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {NavigationService} from '@/services/navigation'

/** Opens what can be sold for a commission. Where that stands, the operator has set: a press asks for what hasn't come. */
export function useDistributionHome(config: DistributionConfig | null | undefined) {
  const isStillShown = useStillShown()
  return useSendOnce(async () => {
    const known = config === undefined ? await getApiDistributeConfigDetail() : config
    if (await isStillShown()) NavigationService.navigate('Activity', {path: known?.distributeIndexUrl ?? ''})
  })
}
