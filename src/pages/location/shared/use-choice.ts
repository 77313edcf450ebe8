import {useCommonPosition} from '@/hooks/use-common-position'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import type {Poi} from '@/platform/geocoding'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {positionOfPoi} from '@/services/position'

/**
 * The ways to choose a place. Further presses are ignored until `take` has finished with the first one. If the person
 * leaves before the place is found, they have chosen nothing.
 */
export function useChoice(take: (position?: PositionInfo) => Promise<unknown>) {
  const {refresh: locate} = useCommonPosition()
  const [run, isBusy, isStillShown] = useSendOnce((choose: () => Promise<unknown>) => choose())

  return {
    isBusy,
    choose: (position: PositionInfo) => run(() => take(position)),
    choosePoi: (poi: Poi) =>
      run(async () => {
        const position = await positionOfPoi(poi).catch(() => undefined)
        if (!(await isStillShown())) return
        if (position) await take(position)
        else Toast.info(t('address.poiPicker.failed'))
      }),
    relocate: () =>
      run(async () => {
        const position = await locate()
        if (!(await isStillShown())) return
        if (!position) Toast.info(t('address.poiPicker.notLocated'))
        await take(position)
      }),
  }
}
