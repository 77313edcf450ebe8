import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import type {DistributionConfig} from '@/api/distribute/distributor'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {NavigationService} from '@/services/navigation'

/**
 * Opens the operator's page with the goods that earn a commission, or the search for such goods if there is no such page.
 * If `config` is undefined, a press loads the page's address first.
 */
export function useDistributionHome(config: DistributionConfig | null | undefined) {
  const isStillShown = useStillShown()
  return useSendOnce(async () => {
    const known = config === undefined ? await getApiDistributeConfigDetail() : config
    if (!(await isStillShown())) return
    const path = known?.distributeIndexUrl
    if (path) NavigationService.navigate('Activity', {path})
    else NavigationService.navigate('DistributionSearch')
  })
}
