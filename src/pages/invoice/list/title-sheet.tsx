/*
 * Opens a bottom sheet in which the buyer picks an invoice title, or sees the invoice that a
 * finished order already has. For the checkout, a pick is stored in the shared checkout data and
 * the sheet closes. For an order, a pick leads to a question, then to a request with the newest
 * version of the title, and the sheet closes once that succeeds. Closing has two steps: the sheet
 * hides first, and the page below it in the stack returns after a short wait.
 */
import {useLayoutEffect, useState} from 'react'
import {View} from 'react-native'
import {getApiBasicInvoiceList} from '@/api/basic/invoice'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {TradeOrder} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {BarButton} from '@/components/common/bottom-bar'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {NoData} from '@/components/common/no-data'
import {orderNameOf} from '@/components/order/order-name'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {usePageTitle} from '@/platform/page-title'
import {setChosenInvoice, findInvoiceTitle, updateChosenInvoices} from '@/services/checkout'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {invoiceNameOf} from '@/utils/invoice-name'
import {findNewest} from './find-newest'
import {styles} from './style'
import {TitleFacts} from './title-facts'
import {Titles} from './titles'
import {useOrderInvoice} from './use-order-invoice'

interface Props {
  from: 'preorder' | 'order'
  shopId?: number | undefined
  selectedId?: number | string | undefined
  orderId?: number | undefined
  archivedTime?: number | null | undefined
}

/**
 * The time between hiding the sheet and leaving the page. Going back at once would cut the closing
 * short.
 */
const LEAVING_MS = 250

/** Chooses a title for the checkout or for a finished order. If the order has its invoice already, that one shows. */
export function TitleSheet({from, shopId, selectedId, orderId = 0, archivedTime}: Props) {
  const isForOrder = from !== 'preorder'
  // The checkout passes no order id, so no order is loaded. Until an order has loaded,
  // `selectedId` decides: opened with 602, the sheet starts with the heading for viewing an
  // invoice, and the order's own data takes over later.
  const {order, request, isInvoiced = !!selectedId} = useOrderInvoice(isForOrder ? orderId : undefined, !!archivedTime)
  const isIssued = isForOrder && isInvoiced
  const heading = t(isIssued ? 'trade.order.ViewInvoice' : 'order.invoice.selectInvoice')
  usePageTitle(heading)
  const about = order.data && orderNameOf(order.data)
  const {preOrderCommonData} = useCommonData()
  const titles = useAnswer(getApiBasicInvoiceList)
  const rows = titles.data
  const [pressedId, setPressedId] = useState(selectedId)
  const [isOpen, setOpen] = useState(true)
  // Without a shop there is no entry to store the choice under, so a pick then just closes the
  // sheet.
  const isForCheckout = !isForOrder && shopId !== undefined

  // With `useEffect`, "no invoice" would be ticked for a moment.
  useLayoutEffect(() => {
    // Waits for the titles, since without them each stored choice would look deleted. It runs
    // again when the list is reloaded, so changes made on the management page reach the checkout.
    if (isForCheckout && rows) void updateChosenInvoices(rows, shopId, selectedId)
  }, [rows, isForCheckout, shopId, selectedId])
  // For the checkout, the tick shows what will be sent with the order.
  const chosenId = isForCheckout ? preOrderCommonData?.selectedInvoices?.[shopId]?.id : pressedId
  // Has to be an element of `rows` and not a copy, because `Titles` finds the ticked row by
  // identity.
  const chosen = findInvoiceTitle(rows ?? [], chosenId)

  const [close, , isStillShown] = useSendOnce(async () => {
    setOpen(false)
    // The buyer may have left during the wait, and going back then would close a different page.
    if (await isStillShown(LEAVING_MS)) NavigationService.goBack()
  })
  const [send, isSending] = useSendOnce(async ({id}: InvoiceTitle) => {
    const invoice = await findNewest(id)
    // The title was deleted in the meantime. The new list no longer offers it, and the sheet stays
    // open for another choice.
    if (!invoice) return void titles.refetch()
    // If this throws, `close` isn't reached, so the buyer can try again from the open sheet.
    await request(invoice)
    await close()
  })

  async function choose(title?: InvoiceTitle) {
    setPressedId(title?.id)
    if (!isForOrder || !title) {
      // "No invoice" is stored as an empty object. With no entry at all, the default title would
      // be filled in the next time.
      if (isForCheckout) await setChosenInvoice(shopId, title ?? {})
      // For an order, "no invoice" also ends here, without a question or a request.
      return close()
    }
    showConfirmDialog(
      t('order.invoice.confirmRequest'),
      t('order.invoice.chosenTitle', {title: invoiceNameOf(title)}),
      () => send(title),
      {about},
    )
  }

  // The sheet is itself an `InvoiceList`, so managing titles pushes a second page of that route,
  // without `from`. With no titles there is nothing to manage, and that button is left out.
  const renderFooter = () => (
    <SheetButtons style={styles.sheetFoot}>
      {!!rows?.length && (
        <BarButton type="secondary" onPress={() => NavigationService.push('InvoiceList')}>
          {t('order.invoice.manage')}
        </BarButton>
      )}
      <BarButton onPress={() => NavigationService.navigate('InvoiceCreate')}>{t('order.invoice.newInvoice')}</BarButton>
    </SheetButtons>
  )
  const choices = <Titles {...{titles, chosen}} onChoose={choose} />
  return (
    <BottomSheet
      visible={isOpen}
      title={heading}
      about={about}
      onClose={close}
      footerProps={isIssued ? {} : {renderFooter}}
    >
      {isForOrder ? (
        <Answered answer={order}>{({invoice}) => (isIssued ? <Issued title={invoice} /> : choices)}</Answered>
      ) : (
        choices
      )}
      <Loading toast visible={isSending && isOpen} />
    </BottomSheet>
  )
}

/**
 * An order can count as invoiced without having an invoice, namely when its operations no longer
 * include `buyerApplyInvoice`. The empty state covers that case.
 */
const Issued = ({title}: {title: TradeOrder['invoice']}) =>
  title?.id ? (
    <View style={styles.card}>
      <TitleFacts title={title} />
    </View>
  ) : (
    <NoData kind="invoices" />
  )
