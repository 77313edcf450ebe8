import {useEffect, useState} from 'react'
import type {BuyingGroup} from '@/api/trade/group-buying'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSheet} from '@/hooks/use-sheet'
import {storage} from '@/platform/storage'
import {readStoredJson} from '@/utils/stored-json'
import type {OpenSkuSheet} from '../../data/context'
import {ITEM_MODAL_SOURCE_KEY, SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

interface Opening {
  source: PurchaseSource
  /** The open group that was picked. */
  groupInfo?: BuyingGroup | undefined
}

/** The sheet in which SKU and quantity are chosen: whether it is open, and for what. */
export function useSkuSheet() {
  const {key, visible, open, onClose} = useSheet()
  const [opening, setOpening] = useState<Opening>({source: SOURCE_TYPE_MAP.ORIGIN})

  const openSkuSheet: OpenSkuSheet = usePersistFn((source = SOURCE_TYPE_MAP.ORIGIN, {groupInfo} = {}) => {
    if (visible) return
    setOpening({source, groupInfo})
    open()
  })

  // The buyer has just chosen this item in the sheet of another one of its series, which left its purpose.
  useEffect(() => {
    void (async () => {
      const {source, groupInfo} = await readStoredJson<Partial<Opening>>(ITEM_MODAL_SOURCE_KEY, {})
      if (!source) return
      openSkuSheet(source, {groupInfo})
      await storage.set(ITEM_MODAL_SOURCE_KEY, '')
    })().catch(console.error)
  }, [openSkuSheet])

  return {key, openSkuSheet, sheet: {visible, onClose, ...opening}}
}
