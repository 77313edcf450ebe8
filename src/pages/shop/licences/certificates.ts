/*
 * Turns a store's licences and its pharmacists' certificates into one list of the same shape,
 * licences first.
 */
import {uniqBy} from 'es-toolkit/array/uniqBy'
import type {ShopDetail} from '@/api/item/shop'
import {t} from '@/services/intl'
import {watermarked} from '@/utils/picture-url'

/**
 * Of several licences with one name only the first stays, with its code and pictures. Pharmacists
 * aren't merged, since their entries all share one title. Missing lists or pictures become empty
 * arrays.
 */
export const certificatesOf = ({shopLicenceTOS, pharmacist}: Pick<ShopDetail, 'shopLicenceTOS' | 'pharmacist'>) => [
  ...uniqBy(shopLicenceTOS ?? [], ({name}) => name).map(({name, code, picture}) => ({
    name,
    code,
    pictures: (picture ?? []).map(watermarked.licence),
  })),
  ...(pharmacist ?? []).map(({pharmacistNo, registrationCertificate: picture}) => ({
    name: t('shop.licences.pharmacist'),
    code: pharmacistNo,
    pictures: picture ? [watermarked.licence(picture)] : [],
  })),
]
