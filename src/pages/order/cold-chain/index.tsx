/*
 * Shows what is known about a refrigerated delivery and lets the buyer accept or refuse it while
 * that is still open. The page reads the order and the receipt side by side but nests their
 * display, so the content appears once both answers are there. One check of the receipt decides
 * where the tip goes: above the buttons while a decision is open, in the card of facts afterwards.
 * Accepting sends the signature and goes back, and refusing leads through a dialog to the refund
 * application.
 */
import {coldChainDetail, coldChainSign} from '@/api/trade/cold-chain'
import type {ColdChainReceipt as Receipt} from '@/api/trade/cold-chain'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {GoodsSection} from '@/components/order/goods-section'
import {orderNameOf} from '@/components/order/order-name'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {useSettled} from '@/kit/use-settled'
import {useOrder} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {showConfirmDialog} from '@/utils/dialogs'
import {RouteMap} from './route-map'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ReceiptFrom: {
      orderId: number
      /** The ids of the order lines, joined by commas. */
      orderLineIdStr?: string
    }
  }
}

/** The temperatures of a refrigerated delivery. The buyer accepts or refuses the delivery here. */
export default function ColdChainReceipt() {
  const {orderId: tradeOrderId = 0} = useRouteParams<'ReceiptFrom'>({orderId: 'number'})
  const order = useOrder(tradeOrderId)
  const answer = useAnswer(coldChainDetail, {tradeOrderId}, {isLive: true})
  const empty = <NoData kind="parcels" />
  return (
    <PageContainer title={t('trade.coldChain.receipt')}>
      <Answered answer={order} empty={empty}>
        {(found) => (
          <Answered answer={answer} empty={empty}>
            {(receipt) => (
              <>
                <Sections>
                  <GoodsSection name={orderNameOf(found)} />
                  <RouteMap receipt={receipt} />
                  <Facts receipt={receipt} />
                </Sections>
                {isUndecided(receipt) && <Decision about={orderNameOf(found)} isReading={answer.isLoading} />}
              </>
            )}
          </Answered>
        )}
      </Answered>
    </PageContainer>
  )
}

/**
 * A receipt without any status counts as undecided too, because only these three values close the
 * decision. For example, reverseStatus 'PROCESSING' hides the buttons whatever the transport
 * status is, and 'Delivered' hides them even if nothing is being returned.
 */
const isUndecided = ({reverseStatus, transportStatus}: Receipt) =>
  reverseStatus !== 'PROCESSING' && transportStatus !== 'Verified' && transportStatus !== 'Delivered'

/**
 * A final temperature of 0 is shown as 0℃, since only null and undefined are replaced by nothing.
 * The signing time gets a row only once it exists.
 */
const Facts = ({receipt}: {receipt: Receipt}) => (
  <Section title={t('trade.coldChain.receipt')}>
    <InfoRow label={t('trade.coldChain.rider')} value={receipt.rider} />
    <InfoRow label={t('trade.coldChain.boxNumber')} value={receipt.boxNumber} />
    <InfoRow label={t('trade.coldChain.startTime')} value={formatDate(receipt.startTime)} />
    <InfoRow label={t('trade.coldChain.endTime')} value={formatDate(receipt.endTime)} />
    <InfoRow label={t('trade.coldChain.finishTemp')} value={`${receipt.finishTemp ?? ''}℃`} />
    {!!receipt.signedTime && <InfoRow label={t('trade.coldChain.signedTime')} value={formatDate(receipt.signedTime)} />}
    {!isUndecided(receipt) && <Text style={styles.tip}>{t('trade.coldChain.tip')}</Text>}
  </Section>
)

interface DecisionProps {
  about: string
  /** The newest temperatures are still to come. */
  isReading: boolean
}

/**
 * The map is higher than the screen, so the warning stands above the buttons, where buyers read it before they decide.
 */
function Decision({about, isReading}: DecisionProps) {
  // The line ids come from the route and not from the receipt. They stay one joined string and are
  // handed on as they are.
  const {orderId: tradeOrderId = 0, orderLineIdStr} = useRouteParams<'ReceiptFrom'>({orderId: 'number'})
  // The callback may use isStillShown although the same statement declares it: it runs on a press,
  // long after the assignment is complete.
  const [accept, isBusy, isStillShown] = useSendOnce(async () => {
    await coldChainSign({tradeOrderId})
    // The buyer may have left while the signature was being sent. Going back then would close
    // whichever page they are on now.
    if (await isStillShown()) NavigationService.goBack()
  })
  // The order's button that has opened this page was in the same place. And buyers accept only what they have read.
  const hasSettled = useSettled(!isReading)

  const apply = () =>
    NavigationService.navigate('AsApply', {
      asType: 'SALE_REFUND',
      asStatus: 3,
      tradeOrderId,
      tradeOrderLineId: orderLineIdStr,
    })
  // The refusal sits on the cancel button and the way out on the OK button. Keep onCancel together
  // with cancelText if the dialog changes, or the wrong button would open the application.
  const refuse = () =>
    showConfirmDialog(t('trade.coldChain.refuseTitle'), t('trade.coldChain.refuseText'), undefined, {
      about,
      cancelText: t('trade.coldChain.refuse'),
      onCancel: apply,
      okText: t('trade.coldChain.wrongButton'),
    })

  // Only accepting waits for the newest temperatures. Refusing is possible while they load, and is
  // blocked only while a signature is being sent.
  return (
    <BottomBar above={t('trade.coldChain.tip')}>
      <BarButton type="default" disabled={isBusy} onPress={refuse}>
        {t('trade.coldChain.refuse')}
      </BarButton>
      <BarButton disabled={!hasSettled} aria-busy={!hasSettled} loading={isBusy} onPress={accept}>
        {t('trade.coldChain.sign')}
      </BarButton>
    </BottomBar>
  )
}
