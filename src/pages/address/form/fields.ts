/*
 * Declares the five fields of the address form and the rules their values must pass. The district
 * rule works in two stages: first a check of the selection alone, then, only when nothing but the
 * street is lacking, a question to the backend whether that district has streets at all. The form
 * also uses the first stage by itself, to see whether the region found for a place from the map is
 * complete.
 */
import type {ReactNode} from 'react'
import {getApiBasicDistrictPage} from '@/api/basic/address'
import {START_TIMEOUT} from '@/api/request'
import {mobileField} from '@/components/common/form-section/mobile'
import {personNameField} from '@/components/common/form-section/person-name'
import {longText, matches, placeholder, required} from '@/components/common/form-section/rules'
import {DETAIL_ADDRESS_REG, USER_NAME_REG} from '@/constants/patterns'
import type {RegionSelection} from '@/kit/address-picker'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {RegionField} from '@/components/address/region-field'
import {styles} from './style'

/** The code of "abroad", which has no cities or districts. */
const ABROAD = '990000'

/**
 * Names the first gap in a selection, or returns undefined if there is none. It can't tell whether
 * the district has streets: with `needsStreet`, a missing street counts as a gap here, and the
 * validator below has the last word.
 */
export function getGap(
  {provinceId, province, city, region, street}: RegionSelection,
  needsStreet: boolean,
): MessageId | undefined {
  if (String(provinceId) === ABROAD) return undefined
  if (!province || !city || !region) return 'trade.address.pleaseChooseCompleteArea'
  return needsStreet && !street ? 'trade.address.pleaseChooseStreet' : undefined
}

/** If no answer comes, the district counts as one with streets, because parcels need them. */
async function hasStreets(regionId: RegionSelection['regionId']) {
  // One row is enough, since only the existence of a street under this district matters.
  const query = {pageNo: 1, pageSize: 1, level: 4, parentId: regionId}
  try {
    const answer = await getApiBasicDistrictPage(query, {quiet: true, timeout: START_TIMEOUT})
    return !!answer?.data?.length
  } catch {
    return true
  }
}

/**
 * The keys are the names of the fields below. The form's `read` and `keyOf` must cover each of
 * them, or their `satisfies` checks fail, and the lists for `useOwnChanges` there name them by
 * hand.
 */
export interface Values {
  receiverName: string
  receiverPhone: string
  districtList: RegionSelection
  /** The name of the place, such as a street or a building. */
  poi: string
  detail: string
}

interface Options {
  needsStreet: boolean
  region: {onOpen: () => void; onDistrictChange: () => void}
  place: {onChange: () => void; extra: ReactNode}
}

export const getFields = ({needsStreet, region, place}: Options): FieldDeclaration<Values>[] => {
  const mostLetters = matches(DETAIL_ADDRESS_REG, 'trade.address.detailedAddressCharacterLimit')
  return [
    personNameField({
      name: 'receiverName',
      label: t('trade.address.receiver'),
      placeholder: 'trade.address.placeholder.name',
      missing: 'trade.address.pleaseInputReceiverName',
      wrong: 'trade.address.pleaseInputTheRightReceiverName',
      pattern: USER_NAME_REG,
    }),
    mobileField({
      name: 'receiverPhone',
      label: t('trade.address.phoneNum'),
      placeholder: 'trade.address.placeholder.phoneNum',
      missing: 'trade.address.pleaseEnterContactInformation',
      wrong: 'trade.address.pleaseEnterTheRightContactInformation',
    }),
    {
      name: 'districtList',
      label: t('trade.address.region'),
      element: RegionField,
      ownsRow: true,
      fieldProps: region,
      rules: [
        required('trade.address.pleaseChooseArea'),
        {
          validator: async (_, chosen) => {
            const gap = chosen && getGap(chosen, needsStreet)
            // With a province, city and district but no street, an empty page from the backend
            // lets the selection pass, and a single row leads to the error below. Other gaps are
            // reported without a request.
            if (gap === 'trade.address.pleaseChooseStreet' && !(await hasStreets(chosen?.regionId))) return
            if (gap) throw new Error(t(gap))
          },
        },
      ],
    },
    {
      name: 'poi',
      label: t('trade.address.streetInfo'),
      rules: [required('trade.address.pleaseEnterStreet'), mostLetters],
      fieldProps: {
        ...placeholder('trade.address.placeholder.street'),
        ...place,
        multiline: true,
        blurOnSubmit: true,
        inputStyle: styles.place,
      },
    },
    {
      name: 'detail',
      label: t('trade.address.detailAddress'),
      rules: [required('trade.address.pleaseEnterDetailedAddress'), mostLetters],
      fieldProps: {...longText, ...placeholder('trade.address.detailAddress')},
    },
  ]
}
