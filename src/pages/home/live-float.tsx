import {getLive} from '@/api/live'
import {LiveImageFloat} from '@/components/shortcuts/live-image-float'
import {useAnswer} from '@/hooks/use-answer'

/**
 * A floating picture of the current live room. It is hidden if the page has failed, since it would cover the retry
 * button.
 */
export function LiveFloat({isPageDrawn}: {isPageDrawn: boolean}) {
  const live = useAnswer(getLive, {}).data
  if (!isPageDrawn || !live?.outNo) return null
  return <LiveImageFloat imageUrl={live.feedsImg} outNo={live.outNo} />
}
