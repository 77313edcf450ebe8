/*
 * Sets the app's place from a saved address, a search result, a place nearby or a new location of
 * the phone. Each way runs through `useChoice`, which hands the position to the callback given
 * here. That callback moves the app and then closes the page.
 */
import {getApiBasicAddressList} from '@/api/basic/address'
import {HeaderButton} from '@/components/common/header/header-button'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {moveTo} from '@/services/position'
import {Nearby} from '../shared/nearby'
import {PoiAutocomplete} from '../shared/poi-autocomplete'
import {placeNameOf, PositionBar} from '../shared/position-bar'
import {useChoice} from '../shared/use-choice'
import {OwnAddresses} from './own-addresses'

/** Chooses the place for the mall of nearby stores. */
export default function PoiPicker() {
  useLocationConsent()
  const {id: userId} = useCommonData().user
  const {location, autoPosition, loading} = useCommonPosition()
  // For a guest there is no function to call, so no addresses are requested.
  const addresses = useAnswer(userId ? getApiBasicAddressList : null, {type: ADDRESS_TYPE_OPTIONS.O2O})
  const isStillShown = useStillShown()
  // Without a position, as when the phone can't be located, the app keeps its place but the page
  // still closes. The check comes after `moveTo`, because the person may leave during that wait
  // and `goBack` would then close a different page.
  const {choose, choosePoi, relocate, isBusy} = useChoice(async (position) => {
    if (position) await moveTo(position)
    if (await isStillShown()) NavigationService.goBack()
  })

  // Saved addresses go to `choose`, since they already are positions when pressed. Search results
  // and places nearby go to `choosePoi`, which has to look up their position first.
  return (
    <PageContainer
      title={t('address.poiPicker.title')}
      rightContent={
        <HeaderButton
          label={t('trade.address.newAddress')}
          onPress={() => NavigationService.navigate('CreateAddress')}
        />
      }
    >
      <PoiAutocomplete onChoose={choosePoi}>
        <PositionBar
          name={loading ? t('common.location.loading') : placeNameOf(location)}
          action={t('address.poiPicker.RetryPosition')}
          onPress={relocate}
        />
        <Sections>
          <OwnAddresses answer={addresses} onChoose={choose} />
          <Nearby spot={autoPosition} isLocating={loading} onChoose={choosePoi} />
        </Sections>
      </PoiAutocomplete>
      <Loading toast visible={isBusy} />
    </PageContainer>
  )
}
