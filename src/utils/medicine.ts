import {MEDICINE_TYPE} from '@/constants/item'

interface Medicine {
  medicineType?: string | null
  transportMethod?: string | null
  /** Sold only by chosen pharmacies, straight from the maker. */
  isDtp?: boolean | null
}

interface Coverage {
  supportDlMedical?: boolean | null
  validMedicalInsuranceItem?: boolean | null
}

export interface Insurable extends Coverage {
  dlItemVO?: Coverage | null
}

type Flag = boolean | null | undefined
type MedicineType = string | null | undefined

/** Whether a medicine needs a prescription, whatever the name says. */
export const showOTC = (medicineType: MedicineType) =>
  medicineType === MEDICINE_TYPE.monorailPrescripitionDrugs ||
  medicineType === MEDICINE_TYPE.dualTrackPrescripitionDrugs

/** Whether a medicine is sold over the counter. */
export const showOTCTag = (medicineType: MedicineType) =>
  medicineType === MEDICINE_TYPE.aOTC || medicineType === MEDICINE_TYPE.bOTC

const isRegistered = (medicineType: MedicineType, medicineRegister: Flag) =>
  medicineType === MEDICINE_TYPE.dualTrackPrescripitionDrugs && !!medicineRegister

export const showRegisterOTC = (medicineType: MedicineType, existsPurchaseOrder: Flag, medicineRegister: Flag) =>
  showOTC(medicineType) && (!!existsPurchaseOrder || isRegistered(medicineType, medicineRegister))

export const showOTCMask = (medicineType: MedicineType, existsPurchaseOrder: Flag, medicineRegister: Flag) =>
  showOTC(medicineType) && !existsPurchaseOrder && !isRegistered(medicineType, medicineRegister)

const isCovered = (one?: Coverage | null) => !!one?.supportDlMedical || !!one?.validMedicalInsuranceItem

/** Whether the medical insurance pays for it. */
export const isInsured = (item: Insurable) => isCovered(item) || isCovered(item.dlItemVO)

interface AttributeGroup {
  group?: string
  otherAttributes?: {attrKey: string; attrVal: string}[] | null
}

/** Whether athletes must take care: the item is on the list of stimulants. */
export const showOtherTag = (groups?: AttributeGroup[] | null) =>
  groups?.find(({group}) => group === 'COMMON')?.otherAttributes?.find(({attrKey}) => attrKey === '是否兴奋剂')
    ?.attrVal === '是'

/** The small tags beside a medicine's name. `words` are those that depend on the language. */
export function getMedicineTypeTag(item?: Medicine | null, words = {prescription: '处方药', coldChain: '冷链'}) {
  const labels = [
    showOTC(item?.medicineType) && words.prescription,
    showOTCTag(item?.medicineType) && 'OTC',
    item?.transportMethod === 'COLD_CHAIN' && words.coldChain,
    item?.isDtp && 'DTP',
  ]
  return labels.filter((label) => typeof label === 'string').map((label) => ({label}))
}
