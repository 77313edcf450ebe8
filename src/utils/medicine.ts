/*
 * Answers questions about a medicine from its fields, and builds the tags beside its name. The
 * functions keep no state, and a missing field counts as a no. `needsPrescription` is the base on
 * which the checks for cleared and uncleared prescriptions rest, and it also decides the first
 * tag.
 */
import {MEDICINE_TYPE} from '@/constants/item'

interface Medicine {
  medicineType?: string | null
  transportMethod?: string | null
  /** Direct to patient: sold only by chosen pharmacies, straight from the maker. */
  isDtp?: boolean | null
}

interface Coverage {
  supportDlMedical?: boolean | null
  validMedicalInsuranceItem?: boolean | null
}

/**
 * The flags may stand on the item itself or in `dlItemVO`, and `isInsured` is content with either
 * place.
 */
export interface Insurable extends Coverage {
  dlItemVO?: Coverage | null
}

type Flag = boolean | null | undefined
type MedicineType = string | null | undefined

/**
 * The comparison is strict, so a type that came as a number instead of a text would not match.
 */
export const needsPrescription = (medicineType: MedicineType) =>
  medicineType === MEDICINE_TYPE.singleTrackPrescription || medicineType === MEDICINE_TYPE.dualTrackPrescription

export const isOverTheCounter = (medicineType: MedicineType) =>
  medicineType === MEDICINE_TYPE.aOTC || medicineType === MEDICINE_TYPE.bOTC

/**
 * The flag is ignored for single-track medicine, for which only an order counts.
 */
const isRegistered = (medicineType: MedicineType, medicineRegister: Flag) =>
  medicineType === MEDICINE_TYPE.dualTrackPrescription && !!medicineRegister

/**
 * A dual-track medicine is cleared by an order or a registration, a single-track one by an order
 * alone. Without a need for a prescription this is false.
 */
export const isClearedPrescription = (medicineType: MedicineType, existsPurchaseOrder: Flag, medicineRegister: Flag) =>
  needsPrescription(medicineType) && (!!existsPurchaseOrder || isRegistered(medicineType, medicineRegister))

/**
 * Not the negation of `isClearedPrescription`: medicine sold over the counter gives false in both.
 * For a prescription medicine exactly one of the two is true, so a change to one condition must be
 * made in the other as well.
 */
export const isUnclearedPrescription = (
  medicineType: MedicineType,
  existsPurchaseOrder: Flag,
  medicineRegister: Flag,
) => needsPrescription(medicineType) && !existsPurchaseOrder && !isRegistered(medicineType, medicineRegister)

const isCovered = (one?: Coverage | null) => !!one?.supportDlMedical || !!one?.validMedicalInsuranceItem

/** Whether the medical insurance pays for the item. */
export const isInsured = (item: Insurable) => isCovered(item) || isCovered(item.dlItemVO)

interface AttributeGroup {
  group?: string
  otherAttributes?: {attrKey: string; attrVal: string}[] | null
}

/** Athletes are warned of stimulants. */
export const isStimulant = (groups?: AttributeGroup[] | null) =>
  groups?.find(({group}) => group === 'COMMON')?.otherAttributes?.find(({attrKey}) => attrKey === '是否兴奋剂')
    ?.attrVal === '是'

/** The small tags beside a medicine's name. `words` holds the texts that depend on the language. */
export function getMedicineLabels(item?: Medicine | null, words = {prescription: '处方药', coldChain: '冷链'}) {
  // The order here is the order of the tags. A condition that fails leaves false, null or
  // undefined in the list, which the filter below drops.
  const labels = [
    needsPrescription(item?.medicineType) && words.prescription,
    isOverTheCounter(item?.medicineType) && 'OTC',
    item?.transportMethod === 'COLD_CHAIN' && words.coldChain,
    item?.isDtp && 'DTP',
  ]
  return labels.filter((label) => typeof label === 'string').map((label) => ({label}))
}
