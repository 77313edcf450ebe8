import type {ComponentProps, ReactNode} from 'react'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {t} from '@/services/intl'

interface Props<Data> {
  answer: ComponentProps<typeof Answered<Data>>['answer']
  hasGoods: (data: Data) => boolean
  children: (data: Data) => ReactNode
}

/** A form for the goods of an order. Until they have loaded, its button loads them again. */
export function WithGoods<Data>({answer, hasGoods, children}: Props<Data>) {
  if (answer.data && hasGoods(answer.data)) return children(answer.data)
  return (
    <>
      <Answered answer={answer} isEmpty={() => true}>
        {() => null}
      </Answered>
      <BottomBar>
        <BarButton onPress={() => answer.refetch()}>{t('trade.asApply.submit')}</BarButton>
      </BottomBar>
    </>
  )
}
