import {useEffect, useRef} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {Sections} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import type {RegionSelection} from '@/kit/address-picker'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {readAddress, saveAddress} from '@/services/address'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFields} from './fields'
import type {Place} from './place'
import {useRegion} from './use-region'

interface Values {
  receiverName: string
  receiverPhone: string
  districtList: RegionSelection
  /** The name of the place. */
  poi: string
  detail: string
}

interface Props {
  /** Of the address to change. */
  id: number | undefined
  /** As it was saved. */
  address: ReceiveAddress | undefined
  /** From the map. */
  place: Place | undefined
  needsStreet: boolean
}

export function AddressForm({id, address, place, needsStreet}: Props) {
  const form = useRef<FormHandle<Values>>(null)
  const saved = address && readAddress(address)
  const {latitude, longitude} = place ?? saved ?? {}
  const isStillShown = useStillShown()

  useEffect(() => {
    if (place) form.current?.setFieldValue('poi', place.name)
  }, [place])
  const onOpen = useRegion({
    place,
    isNew: !id,
    fillIn: (region) => form.current?.setFieldValue('districtList', region),
  })
  // The place lies in the old one, and so do its coordinates.
  const onCityChange = () => form.current?.setFieldValue('poi', undefined)

  const openMap = () =>
    NavigationService.navigate('PoiMapPicker', {
      auto: '1',
      ...(latitude && longitude && {center: `${longitude},${latitude}`}),
      ...(id && {addressId: id}),
    })

  const [save, isSaving] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    await saveAddress({
      ...values,
      id,
      addressLatitude: latitude,
      addressLongitude: longitude,
      isDefault: address?.isDefault,
      type: 'O2O',
      level: needsStreet ? 4 : 3,
    })
    Toast.info(t(id ? 'trade.address.updateSuccessful' : 'trade.address.createSuccessful'), 2)
    if (await isStillShown()) NavigationService.pop()
  })

  return (
    <>
      <Sections>
        <FormSection<Values>
          ref={form}
          initialValues={
            saved && {
              receiverName: saved.name,
              receiverPhone: saved.phone,
              districtList: saved.region,
              poi: saved.poi,
              detail: saved.detail,
            }
          }
          fields={getFields({needsStreet, region: {onOpen, onCityChange}, openMap})}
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
