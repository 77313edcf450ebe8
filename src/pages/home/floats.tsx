import {getLive} from '@/api/live'
import {FloatingBalloon} from '@/components/shortcuts/floating-balloon'
import {LiveImageFloat} from '@/components/shortcuts/live-image-float'
import {TAB_BAR_HEIGHT} from '@/constants/settings'
import {useAnswer} from '@/hooks/use-answer'

/** Customer service, and the live room that is on air: not over a failed page, whose button it would cover. */
export function Floats({isPageDrawn}: {isPageDrawn: boolean}) {
  const live = useAnswer(getLive, {}).data
  return (
    <>
      <FloatingBalloon tabBarHeight={TAB_BAR_HEIGHT} />
      {isPageDrawn && !!live?.outNo && (
        <LiveImageFloat tabBarHeight={TAB_BAR_HEIGHT} imageUrl={live.feedsImg} outNo={live.outNo} />
      )}
    </>
  )
}
