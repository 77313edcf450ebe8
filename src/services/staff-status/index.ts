import {useEffect} from 'react'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {getCurrentInternal} from '@/api/employee'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'

/** Cards of goods that are sold for a commission read the last one: staff are promised another reward. */
const KEYS = ['userMerchantId', 'isGeneralEmployee', 'employeeInternal'] as const

let lastTurn = 0

/**
 * Asks whether the user works for a merchant, and keeps the answer for all pages. Nothing changes if there is none, or
 * if it comes too late: after a newer question, or for somebody who has signed out.
 */
export async function refreshStaffStatus(merchantId?: number | string | null) {
  const turn = ++lastTurn
  const {id} = getCommonData().user
  const info = await getCurrentInternal({merchantId})
  if (!info || isEmptyObject(info) || turn !== lastTurn || id !== getCommonData().user.id) return
  // Whose goods they buy: general staff those of the merchant that the app shows, others those of their own.
  const userMerchantId = String((info.isGeneralEmployee ? merchantId : info.merchantId) || '')
  const values = {...info, userMerchantId}
  await Promise.all([
    storage.setMultiple(KEYS.map((key) => [key, String(values[key])])),
    refresh('employeeInfo', values),
  ])
  known.setState({status: values.employeeInternal})
}

/** Nobody finds what the last user was. The slot empties itself when the user changes. */
export const forgetStaffStatus = () => storage.removeMultiple(KEYS)

/** What was last read: else each card that scrolls into sight would show another reward for a moment. */
const known = createStore<{status?: string | null}>(() => ({}))

/** Whether the user works for a merchant, as far as the phone knows. */
export function useIsStaff() {
  useEffect(() => {
    storage.get('employeeInternal').then((status) => known.setState({status}), console.error)
  }, [])
  return useStore(known, ({status}) => status === 'ENABLED')
}
