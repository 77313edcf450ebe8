import {useCallback, useEffect, useRef, useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSheet} from '@/hooks/use-sheet'
import {storage} from '@/platform/storage'
import {isSignedIn} from '@/services/login'
import {NavigationService, createStillWanted, useScreenFocusEffect} from '@/services/navigation'
import {readStoredJson} from '@/utils/stored-json'
import {useItemDetail} from '../../data/context'
import type {GroupToJoin, OpenSkuSheet} from '../../data/context'
import type {ChosenQuantity} from '../../data/quantity'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

/**
 * The storage key under which the SKU sheet leaves its `Opening` as JSON, when the buyer goes on to another item of the
 * series.
 */
export const ITEM_MODAL_SOURCE_KEY = '__itemModalSource'

export interface Opening {
  source: PurchaseSource
  groupInfo?: GroupToJoin | undefined
}

/**
 * If the buyer came from the SKU sheet of another item, returns what that sheet was opened for, so that it opens here
 * too. The stored value is removed at once. Otherwise it could open the sheet of a later item.
 */
export function useLeftOpening() {
  const [opening, setOpening] = useState<Opening>()
  useEffect(() => {
    void (async () => {
      const {source, groupInfo} = await readStoredJson<Partial<Opening>>(ITEM_MODAL_SOURCE_KEY, {})
      if (!source) return
      setOpening({source, groupInfo})
      await storage.set(ITEM_MODAL_SOURCE_KEY, '')
    })().catch(console.error)
  }, [])
  return opening
}

/** The checkout, the doctor, and the form that a buyer without a patient fills in first. */
const PURCHASE_PAGES: (string | undefined)[] = ['PreOrder', 'ConsultationInfo', 'PatientEdit']

/** The state of the SKU sheet. With `first` the sheet opens by itself. */
export function useSkuSheet(first: Opening | undefined) {
  const {key, visible, open, onClose} = useSheet()
  const [opening, setOpening] = useState<Opening>({source: SOURCE_TYPE_MAP.ORIGIN})
  const [chosenQuantity, chooseQuantity] = useState<ChosenQuantity>()
  const isBuying = useRef(false)
  useScreenFocusEffect(
    useCallback(() => {
      // A guest who comes back without a login hasn't been at the checkout.
      if (isBuying.current && isSignedIn()) chooseQuantity(undefined)
      return () => {
        isBuying.current = PURCHASE_PAGES.includes(NavigationService.getCurrentNav()?.name)
      }
    }, []),
  )

  const {busyWhile, loadChosen} = useItemDetail()
  // Each press asks again, because the last request may be lost. Only the last press opens the sheet.
  const openFor = usePersistFn(async (next: Opening) => {
    if (visible) return
    const isStillShown = createStillWanted()
    if (!(await busyWhile(loadChosen())) || !(await isStillShown())) return
    setOpening(next)
    open()
  })
  const openSkuSheet = useCallback<OpenSkuSheet>(
    (source = SOURCE_TYPE_MAP.ORIGIN, {groupInfo} = {}) => void openFor({source, groupInfo}),
    [openFor],
  )
  useEffect(() => {
    if (first) void openFor(first)
  }, [first, openFor])

  /** The next purchase begins with the first quantity, unless the buyer has chosen another since this press. */
  const beginAnew = () => chooseQuantity((now) => (isEqual(now, chosenQuantity) ? undefined : now))
  return {key, openSkuSheet, beginAnew, sheet: {visible, onClose, chosenQuantity, chooseQuantity, ...opening}}
}
