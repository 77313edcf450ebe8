/*
 * Lets the buyer tick the lines of an order that an after-sale is for, and hands their ids to the
 * application page. The lines offered are those of the order that canBeClaimed accepts for the
 * given type. The ticks are checked against these lines on each render, so a newly loaded order
 * cannot leave outdated ids behind.
 */
import {useState} from 'react'
import {postApiTradeOrderDetail} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {hasGoodsLeft} from '@/components/order/line/facts'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {Checkbox} from '@/kit/checkbox'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Product} from '../shared/product'
import {canBeClaimed, describeLine} from './lines'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    SelectASItem: {tradeOrderId?: number; asType?: string}
  }
}

export default function SelectItems() {
  const {tradeOrderId = 0, asType = ''} = useRouteParams<'SelectASItem'>({tradeOrderId: 'number'})
  // Without an order id there is no request to make, and the page shows the empty view.
  const order = useAnswer(tradeOrderId ? postApiTradeOrderDetail : null, {tradeOrderId})
  const all = order.data?.tradeOrderLineList ?? []
  const lines = all.filter((line) => canBeClaimed(line, asType))

  // Lines that have been claimed since they were ticked are no longer in the list.
  const [pressed, setPressed] = useState<number[]>([])
  // Keeps the order in which the lines were ticked. If 701703 and 701701 were ticked and 701703
  // has been claimed since, 701701 is left.
  const ticked = pressed.filter((id) => lines.some((line) => line.id === id))
  // Builds on the filtered ids, so those that have dropped out are forgotten with the next tick. A
  // new id goes to the end.
  const tick = (id: number, isTicked: boolean) =>
    setPressed(isTicked ? [...ticked, id] : ticked.filter((one) => one !== id))

  function submit() {
    if (!ticked.length) return Toast.fail(t('trade.asApply.chooseItemsFirst'))
    // Compares with all lines that have goods left, not with the lines offered, which the type may
    // have narrowed. If one of three lines is refunded already, two count: one tick is refused,
    // two pass.
    if (order.data?.medicalInsuranceOrderPay && ticked.length < all.filter(hasGoodsLeft).length) {
      return Toast.fail(t('trade.asApply.insuredWhole'))
    }
    NavigationService.navigate('AsApply', {tradeOrderId, tradeOrderLineId: ticked.join(), asType})
  }

  // Serves two cases: a route without an order id, and an order without a line that can be
  // claimed.
  const nothing = (
    <NoData
      kind="orders"
      text={t('trade.asApply.noSelectSalesGoods')}
      actions={[{text: t('trade.payResult.lookOrder'), onPress: () => NavigationService.navigate('Orders')}]}
    />
  )
  return (
    <PageContainer title={t('trade.asApply.selectSalesGoods')}>
      {tradeOrderId ? (
        <Answered answer={order} empty={nothing} isEmpty={() => !lines.length}>
          {() => (
            <Sections>
              <Section>
                {lines.map((line, index) => (
                  <Checkbox
                    key={line.id}
                    checked={ticked.includes(line.id)}
                    onChange={(isTicked) => tick(line.id, isTicked)}
                    style={index > 0 && styles.next}
                  >
                    <Product sku={line.shopSku} {...describeLine(line, asType)} />
                  </Checkbox>
                ))}
              </Section>
            </Sections>
          )}
        </Answered>
      ) : (
        nothing
      )}
      <BottomBar>
        <BarButton onPress={submit}>{t('trade.selectSalesGoods.submit')}</BarButton>
      </BottomBar>
    </PageContainer>
  )
}
