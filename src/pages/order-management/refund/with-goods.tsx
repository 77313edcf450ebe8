/*
 * Chooses between a form and a notice, depending on two answers: the order and the data about its
 * goods.
 */
import type {ComponentProps, ReactNode} from 'react'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import type {OrderFromDesk} from '@/pages/order-management/shared/find-order'
import {NoOrder} from '@/pages/order-management/shared/no-order'
import {t} from '@/services/intl'

interface Props<Data> {
  order: OrderFromDesk
  answer: ComponentProps<typeof Answered<Data>>['answer']
  hasGoods: (data: Data) => boolean
  children: (data: Data) => ReactNode
}

/** A form for the goods of an order. Until the order and its goods have loaded, its button loads them again. */
export function WithGoods<Data>({order, answer, hasGoods, children}: Props<Data>) {
  // Without an `order` there is nothing to wait for, and `answer` alone decides.
  const isKnown = !order || !!order.data
  if (isKnown && answer.data && hasGoods(answer.data)) return children(answer.data)
  // The order comes first: while it is unknown, its state is shown and the button refetches it and
  // not the goods. Data that is null has loaded, so it gets the notice without a button.
  const missing = isKnown ? answer : order
  return (
    <>
      <Answered<unknown> answer={missing} isEmpty={() => true} empty={<NoOrder />}>
        {() => null}
      </Answered>
      {missing.data === undefined && (
        <BottomBar>
          <BarButton onPress={() => missing.refetch()}>{t('trade.asApply.submit')}</BarButton>
        </BottomBar>
      )}
    </>
  )
}
