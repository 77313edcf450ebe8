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
  aOTC: '2',
  bOTC: '3',
  singleTrackPrescription: '4',
  dualTrackPrescription: '5',
  chineseMedicines: '6',
} as const
