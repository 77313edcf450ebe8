import {useEffect, useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {Sections} from '@/components/common/section'
import {asOfNow} from '@/hooks/as-of-now'
import {useCreateOnce} from '@/hooks/use-create-once'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import type {Spot} from '@/platform/map-view/types'
import {findAddress, readAddress, saveAddress} from '@/services/address'
import {setChosenAddress} from '@/services/checkout'
import type {AddressAsker} from '@/services/checkout'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {locateAddress} from '@/services/map'
import {NavigationService} from '@/services/navigation'
import {districtsOf} from '@/utils/address'
import {toSpot} from '@/utils/spot'
import {getFields, getGap} from './fields'
import type {Values} from './fields'
import {LocateButton} from './locate-button'
import type {Place} from './place'
import {findRegion, useRegion} from './use-region'

const findTypedPlace = ({districtList: {province, city, region}, poi}: Values) =>
  locateAddress(inOneLine(...areaNames(province, city, region), poi))

type Saved = Values & {spot: Spot | undefined}

/** A saved address as this form shows it, with the position of its place. */
function read(address: ReceiveAddress) {
  const {name, phone, region, poi, detail, latitude, longitude} = readAddress(address)
  const spot = toSpot(latitude, longitude)
  return {receiverName: name, receiverPhone: phone, districtList: region, poi, detail, spot} satisfies Record<
    keyof Saved,
    unknown
  >
}

/**
 * Tells one address from another. The backend may remove blanks that were typed. The place's position isn't compared,
 * because the app may find it only after the press.
 */
function keyOf({receiverName, receiverPhone, districtList, poi, detail}: Values) {
  const districts = districtsOf(districtList, 4).districtList.map(({id}) => id)
  const fields = {receiverName, receiverPhone, districtList: districts, poi, detail}
  return Object.values(fields satisfies Record<keyof Values, unknown>)
    .join('|')
    .replace(/\s/g, '')
}

const getAddresses = () => getApiBasicAddressList(undefined, meanwhile)
const isSame = (one: ReceiveAddress, values: Values) => keyOf(read(one)) === keyOf(values)

/** Returns a function that tells later whether the checkout still has the same goods and the same address. */
function rememberOrder() {
  const find = () => {
    const {redirectParams, selectedAddress} = getCommonData().preOrderCommonData ?? {}
    return [redirectParams, selectedAddress?.id]
  }
  const order = find()
  return () => isEqual(find(), order)
}

interface Props {
  id: number | undefined
  address: ReceiveAddress | undefined
  place: Place | undefined
  needsStreet: boolean
  /** The page that wants to use the new address. */
  from: AddressAsker | undefined
  onMade: ((address: ReceiveAddress) => void) | undefined
}

export function AddressForm({id, address, place, needsStreet, from, onMade}: Props) {
  const form = useRef<FormHandle<Values>>(null)
  const saved = address && read(address)
  /** The position of the form's place. It is forgotten when the buyer types another place. */
  const spot = useRef(saved?.spot)

  useEffect(() => {
    if (!place) return
    form.current?.setFieldValue('poi', place.name)
    spot.current = place
  }, [place])
  const onOpen = useRegion({
    place,
    isNew: !id,
    fillIn(region) {
      if (place) form.current!.setFieldValue('districtList', region)
      else form.current!.fillIn({districtList: region}, ['poi']) // A street that was typed may be in another city.
    },
  })
  const forgetSpot = () => {
    spot.current = undefined
  }
  // A saved place, or one from the map, belongs to the old district. A typed street may be right, so it stays.
  const onDistrictChange = () => {
    const {getFieldValue, setFieldValue} = form.current!
    if (getFieldValue('poi') === (place?.name ?? saved?.poi)) setFieldValue('poi', undefined)
    forgetSpot()
  }

  const openMap = () => {
    const {longitude, latitude} = spot.current ?? {}
    NavigationService.navigate('PoiMapPicker', {
      auto: '1',
      ...(latitude && {center: `${longitude},${latitude}`}),
      ...(id && {addressId: id}),
    })
  }

  const createOnce = useCreateOnce(getAddresses, isSame)
  const addOwnChanges = useOwnChanges<Saved>(
    ['receiverName', 'receiverPhone'],
    ['districtList', 'poi', 'detail', 'spot'],
  )

  /** Returns the values if nothing is wrong. For a place from the map, a missing district is asked for first. */
  async function submit() {
    const {submitFields, getFieldValue} = form.current!
    if (!place?.adcode || getFieldValue('districtList')) return (await submitFields()).values
    const {values} = await submitFields(['receiverName', 'receiverPhone', 'poi', 'detail'])
    if (!values) return undefined
    const districtList = await findRegion(place.adcode).catch(() => undefined)
    if (districtList) form.current?.setFieldValue('districtList', districtList)
    if (districtList && !getGap(districtList, needsStreet)) return {...values, districtList}
    return (await form.current?.submitFields())?.values
  }

  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const isSameOrder = rememberOrder()
    const create = asOfNow(createOnce) // The buyer may leave the page before the district has come.
    // The checkout waits for the end of all this. So a buyer who returns there early sees the order with the new address.
    const isSaved = await changing('addresses', async () => {
      const values = await forSamePerson(submit())
      if (!values) {
        if (!(await isStillShown())) Toast.info(t('trade.address.notSaved'))
        return false
      }
      const send = async (knownId = id) => {
        const newest = id ? await forSamePerson(findAddress(id, meanwhile)) : undefined
        const typed = {...values, spot: spot.current}
        const {spot: known, ...record} =
          saved && newest ? addOwnChanges(typed, {opened: saved, newest: read(newest)}) : typed
        return saveAddress({
          ...record,
          id: knownId,
          spot: known ?? (await forSamePerson(findTypedPlace(record))),
          isDefault: !!(newest ?? address)?.isDefault,
          type: 'O2O',
        })
      }
      let made: ReceiveAddress | undefined
      if (id) await send()
      else {
        made = await create(async (known, findMade) => {
          await send(known?.id)
          return (from || onMade) && findMade('saved')
        }, values)
      }
      const done = id ? 'trade.address.updateSuccessful' : 'trade.address.createSuccessful'
      // Whoever has gone on may be changing an order's address by now, and would think that "updated" is about the order.
      Toast.info(t((await isStillShown()) ? done : 'trade.address.saved'), 2)
      if (made) onMade?.(made)
      const isWanted = (await isStillShown()) || (from === 'PreOrder' && isSameOrder())
      if (from && made && isWanted) await setChosenAddress(made, from)
      return true
    })
    if (isSaved && (await isStillShown())) NavigationService.goBack()
  })

  return (
    <>
      <Sections>
        <FormSection<Values>
          ref={form}
          errorNoticeType="inline-text"
          initialValues={saved}
          fields={getFields({
            needsStreet,
            region: {onOpen, onDistrictChange},
            place: {onChange: forgetSpot, extra: <LocateButton onPress={openMap} />},
          })}
        />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('trade.address.save')}
        </BarButton>
      </BottomBar>
    </>
  )
}
