import {useLayoutEffect, useState} from 'react'
import {getApiBasicInvoiceList} from '@/api/basic/invoice'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {postApiTradeOrderDetail, postApiTradeOrderSupplementalInvoice} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {BarButton} from '@/components/common/bottom-bar'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Radio} from '@/kit/radio'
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

interface Props {
  from: 'preorder' | 'order'
  shopId?: number | undefined
  selectedId?: number | string | undefined
  orderId?: number | undefined
  archivedTime?: number | null | undefined
}

const LEAVING_MS = 250

export function TitleSheet({from, shopId, selectedId, orderId, archivedTime}: Props) {
  usePageTitle(t('order.invoice.selectInvoice'))
  const {preOrderCommonData} = useCommonData()
  const titles = useAnswer(getApiBasicInvoiceList)
  const rows = titles.data
  const [pressedId, setPressedId] = useState(selectedId)
  const [isOpen, setOpen] = useState(true)
  const isForCheckout = from === 'preorder' && shopId !== undefined

  // With `useEffect`, "no invoice" would be ticked for a moment.
  useLayoutEffect(() => {
    if (isForCheckout && rows) void updateChosenInvoices(rows, shopId, selectedId)
  }, [rows, isForCheckout, shopId, selectedId])
  // For the checkout, the tick shows what will be sent with the order.
  const chosenId = isForCheckout ? preOrderCommonData?.selectedInvoices?.[shopId]?.id : pressedId
  const chosen = findInvoiceTitle(rows ?? [], chosenId)

  const [close, , isStillShown] = useSendOnce(async () => {
    setOpen(false)
    if (await isStillShown(LEAVING_MS)) NavigationService.goBack()
  })
  const requestOnce = useSafeRetry(async () => {
    const order = orderId && (await postApiTradeOrderDetail({tradeOrderId: orderId, isArchived: !!archivedTime}))
    const {operationList} = order || {}
    const isOffered = !operationList || operationList.some(({operation}) => operation === 'buyerApplyInvoice')
    return isOffered ? undefined : true
  })
  const [request, isRequesting] = useSendOnce(async ({id}: InvoiceTitle) => {
    const invoice = await findNewest(id)
    if (!invoice) return void titles.refetch()
    await requestOnce(() => postApiTradeOrderSupplementalInvoice({tradeOrderId: orderId, invoice}))
    await close()
  })

  async function choose(title?: InvoiceTitle) {
    setPressedId(title?.id)
    if (from === 'preorder' || !title) {
      if (isForCheckout) await setChosenInvoice(shopId, title ?? {})
      return close()
    }
    showConfirmDialog(
      t('order.invoice.confirmRequest'),
      t('order.invoice.chosenTitle', {title: invoiceNameOf(title)}),
      () => request(title),
    )
  }

  return (
    <>
      <BottomSheet
        visible={isOpen}
        title={t('order.invoice.selectInvoice')}
        onClose={close}
        footerProps={{
          renderFooter: () => (
            <SheetButtons style={styles.sheetFoot}>
              {!!rows?.length && (
                <BarButton type="secondary" onPress={() => NavigationService.push('InvoiceList')}>
                  {t('order.invoice.manage')}
                </BarButton>
              )}
              <BarButton onPress={() => NavigationService.navigate('InvoiceCreate')}>
                {t('order.invoice.newInvoice')}
              </BarButton>
            </SheetButtons>
          ),
        }}
      >
        <Radio.RadioItem position="left" checked={!!rows && !chosen} onChange={() => choose()}>
          {t('trade.preorder.table.noInvoiceLabel')}
        </Radio.RadioItem>
        <Answered answer={titles} empty={<NoData kind="invoices" />}>
          {(all) =>
            all.map((title) => (
              <Radio.RadioItem
                key={title.id}
                position="left"
                checked={title === chosen}
                listItemProps={{multipleLine: true}}
                onChange={() => choose(title)}
              >
                <TitleFacts title={title} mark={title.isDefault && t('user.invoice.defaultInvoice')} />
              </Radio.RadioItem>
            ))
          }
        </Answered>
      </BottomSheet>
      <Loading toast visible={isRequesting && isOpen} />
    </>
  )
}
