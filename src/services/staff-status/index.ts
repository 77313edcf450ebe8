import {useEffect} from 'react'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {getCurrentInternal} from '@/api/employee'
import {storage} from '@/platform/storage'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** "ENABLED" if the user works for a merchant. Null if the phone doesn't know. */
    staffStatus?: string | null
  }
}

/** Cards of goods that are sold for a commission read `employeeInternal`, because staff get another reward. */
const KEYS = ['userMerchantId', 'isGeneralEmployee', 'employeeInternal'] as const

let lastTurn = 0

/**
 * Asks whether the user works for a merchant, and keeps the answer for all pages. Nothing changes if the answer is
 * empty, if a newer request was sent, or if the user has changed meanwhile.
 */
export async function refreshStaffStatus(merchantId?: number | string | null) {
  const turn = ++lastTurn
  const {id} = getCommonData().user
  const info = await getCurrentInternal({merchantId})
  if (!info || isEmptyObject(info) || turn !== lastTurn || id !== getCommonData().user.id) return
  // The merchant whose goods they buy: for general staff the one that the app shows, for others their own.
  const userMerchantId = String((info.isGeneralEmployee ? merchantId : info.merchantId) || '')
  const values = {...info, userMerchantId}
  await Promise.all([
    storage.setMultiple(KEYS.map((key) => [key, String(values[key])])),
    refresh('employeeInfo', values),
    refresh('staffStatus', values.employeeInternal),
  ])
}

export function useIsStaff() {
  const {staffStatus} = useCommonData()
  useEffect(() => {
    if (staffStatus === undefined) void storage.get('employeeInternal').then((status) => refresh('staffStatus', status))
  }, [staffStatus])
  return staffStatus === 'ENABLED'
}
