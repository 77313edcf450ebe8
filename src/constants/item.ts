export const ITEM_BUSINESS_TYPE_DICT = {
  normal: 'NORMAL',
  weight: 'WEIGH',
  actualGiftCard: 'ACTUAL_GIFT_CARD',
  electronicGiftCard: 'ELECTRONIC_GIFT_CARD',
  payingMember: 'PAYING_MEMBER',
  service: 'SERVICE',
} as const

export const ITEM_COMMERCE_TYPE_DICT = {
  normal: 'GENERAL_COMMERCE',
  crossBonded: 'CROSS_BORDER_COMMERCE_BONDED',
  crossPost: 'CROSS_BORDER_COMMERCE_POST',
} as const

export const MEDICINE_TYPE = {
  nonDrug: '1',
  /** Medicines that pharmacies sell without a prescription. */
  aOTC: '2',
  /** Medicines that supermarkets may sell too. */
  bOTC: '3',
  /** Pharmacies may sell these medicines only with a prescription. */
  singleTrackPrescription: '4',
  /** Pharmacies may also sell these on their pharmacist's advice. This app always asks for a prescription. */
  dualTrackPrescription: '5',
  herbs: '6',
} as const
