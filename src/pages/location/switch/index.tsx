import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Nearby} from '../shared/nearby'
import {PoiAutocomplete} from '../shared/poi-autocomplete'
import {placeNameOf, PositionBar} from '../shared/position-bar'
import {saveSwitchedPlace} from '../shared/switched-place'
import {useChoice} from '../shared/use-choice'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `now` is the place around which stores are searched so far. A link can't carry this object. */
    SwitchLocation: {now?: Pick<PositionInfo, 'longitude' | 'latitude' | 'isDefault'> & {name?: string | undefined}}
  }
}

/** Chooses the place around which stores are searched. The rest of the app keeps its place. */
export default function SwitchLocation() {
  const {now = {}} = useRouteParams<'SwitchLocation'>({now: 'object'})
  useLeaveEmptyPage(now.latitude === undefined, () => NavigationService.replace('NearbyStore'))
  const {location} = useCommonPosition()
  // The phone may be located only while this page is open.
  const place = now.isDefault ? {...location, name: placeNameOf(location)} : now
  const isStillShown = useStillShown()
  const {choosePoi, relocate, isBusy} = useChoice(async ({longitude, latitude, poi, addressComponent} = {}) => {
    await saveSwitchedPlace({longitude, latitude, name: poi?.name, adcode: addressComponent?.adcode})
    if (await isStillShown()) NavigationService.goBack()
  })

  return (
    <PageContainer title={t('address.poiPicker.switch')}>
      <PoiAutocomplete placeholder={t('address.poiPicker.shortPlaceholder')} onChoose={choosePoi}>
        <PositionBar name={place.name} action={t('address.poiPicker.RetryPosition')} onPress={relocate} />
        <Sections>
          <Nearby spot={place} onChoose={choosePoi} />
        </Sections>
      </PoiAutocomplete>
      <Loading toast visible={isBusy} />
    </PageContainer>
  )
}
