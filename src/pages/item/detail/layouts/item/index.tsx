/*
 * Ties the scrolling sections to the purchase. The sections and the action bar open the same SKU
 * sheet, and the quantity chosen in it reaches the sections through a context.
 */
import {useState} from 'react'
import {ConsultationConsent} from '@/components/pharmacy/consultation-consent'
import {useItemDetail} from '../../data/context'
import {ChosenQuantityContext} from '../../delivery/sku-bar'
import {ActionBar} from '../../purchase/action-bar'
import {SkuSheet} from '../../purchase/sku-sheet'
import {useSkuSheet} from '../../purchase/sku-sheet/use-sku-sheet'
import type {Opening} from '../../purchase/sku-sheet/use-sku-sheet'
import {useBuying} from '../../purchase/use-buying'
import {Sections} from './sections'

export function ItemLayout({opening}: {opening: Opening | undefined}) {
  const {hasPaid} = useItemDetail()
  const [isListOpen, setListOpen] = useState(false)
  // No sheet is mounted while `key` is 0, and a changed `key` mounts a new one with fresh state.
  const {key, openSkuSheet, beginAnew, sheet} = useSkuSheet(opening)
  // The list is kept open or closed here, apart from the sheet, so `sheet.onClose` alone would
  // leave it open.
  const closeAll = () => {
    sheet.onClose()
    setListOpen(false)
  }
  const {addCart, buyNow, consent} = useBuying(beginAnew)
  return (
    <>
      <ChosenQuantityContext value={sheet.chosenQuantity}>
        <Sections {...{openSkuSheet, isListOpen, setListOpen}} />
      </ChosenQuantityContext>
      {!hasPaid && <ActionBar onShow={openSkuSheet} />}
      {key > 0 && <SkuSheet key={key} {...sheet} {...{addCart, buyNow}} closeAllModal={closeAll} />}
      <ConsultationConsent {...consent} />
    </>
  )
}
