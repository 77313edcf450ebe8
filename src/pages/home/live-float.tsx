import {getLive} from '@/api/live'
import {LiveImageFloat} from '@/components/shortcuts/live-image-float'
import {useAnswer} from '@/hooks/use-answer'

/** The live room that is on air: not over a failed page, whose button it would cover. */
export function LiveFloat({isPageDrawn}: {isPageDrawn: boolean}) {
  const live = useAnswer(getLive, {}).data
  if (!isPageDrawn || !live?.outNo) return null
  return <LiveImageFloat imageUrl={live.feedsImg} outNo={live.outNo} />
}
