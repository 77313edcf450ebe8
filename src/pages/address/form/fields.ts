import type {ReactNode} from 'react'
import {hint, matches, required} from '@/components/common/form-section/rules'
import {DETAIL_ADDRESS_REG, MOBILE_NUMBER_REG, USER_NAME_REG} from '@/constants/patterns'
import type {RegionSelection} from '@/kit/address-picker'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'
import {RegionField} from '@/components/address/region-field'
import {styles} from './style'

/** Orders from abroad have no region below it. */
const ABROAD = '990000'

export const isComplete = ({provinceId, province, city, region, street}: RegionSelection, needsStreet: boolean) =>
  String(provinceId) === ABROAD || !!(province && city && region && (street || !needsStreet))

interface Options {
  needsStreet: boolean
  /** Of the region's field. */
  region: {onOpen: () => void; onDistrictChange: () => void}
  /** Of the place's field. */
  place: {onChange: () => void; extra: ReactNode}
}

export const getFields = ({needsStreet, region, place}: Options): FieldDeclaration[] => {
  const addressRules = [
    required('trade.address.pleaseEnterDetailedAddress'),
    matches(DETAIL_ADDRESS_REG, 'trade.address.detailedAddressCharacterLimit'),
  ]
  return [
    {
      name: 'receiverName',
      label: t('trade.address.receiver'),
      rules: [
        required('trade.address.pleaseInputReceiverName'),
        matches(USER_NAME_REG, 'trade.address.pleaseInputTheRightReceiverName'),
      ],
      fieldProps: {...hint('trade.address.placeholder.name'), autoComplete: 'name'},
    },
    {
      name: 'receiverPhone',
      label: t('trade.address.phoneNum'),
      rules: [
        required('trade.address.pleaseEnterContactInformation'),
        matches(MOBILE_NUMBER_REG, 'trade.address.pleaseEnterTheRightContactInformation'),
      ],
      normalize: toMobile,
      fieldProps: {
        ...hint('trade.address.placeholder.phoneNum'),
        keyboardType: 'number-pad',
        autoComplete: 'tel',
      },
    },
    {
      name: 'districtList',
      label: t('trade.address.region'),
      element: RegionField,
      ownsRow: true,
      fieldProps: region,
      rules: [
        required('trade.address.pleaseChooseArea'),
        {
          validator: async (_, chosen?: RegionSelection) => {
            if (chosen && !isComplete(chosen, needsStreet)) throw new Error()
          },
          message: t('trade.address.pleaseChooseCompleteArea'),
        },
      ],
    },
    {
      name: 'poi',
      label: t('trade.address.streetInfo'),
      rules: addressRules,
      fieldProps: {
        ...hint('trade.address.placeholder.street'),
        ...place,
        multiline: true, // some names are long
        blurOnSubmit: true,
        inputStyle: styles.place,
      },
    },
    {
      name: 'detail',
      label: t('trade.address.detailAddress'),
      rules: addressRules,
      fieldProps: {inline: false, autoHeight: true, ...hint('trade.address.detailAddress')},
    },
  ]
}
