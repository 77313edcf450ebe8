import type {ComponentProps, ReactNode} from 'react'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {useKeptAnswer} from '@/hooks/use-kept-answer'
import {t} from '@/services/intl'

interface Props<Data> {
  answer: ComponentProps<typeof Answered<Data>>['answer']
  hasGoods: (data: Data) => boolean
  children: (data: Data) => ReactNode
}

/** A form for the goods of an order. Until they have come, its button asks for them once more. */
export function WithGoods<Data>({answer, hasGoods, children}: Props<Data>) {
  const kept = useKeptAnswer(answer)
  if (kept.data && hasGoods(kept.data)) return children(kept.data)
  return (
    <>
      <Answered answer={kept} isEmpty={() => true}>
        {() => null}
      </Answered>
      <BottomBar>
        <BarButton onPress={() => kept.refetch()}>{t('trade.asApply.submit')}</BarButton>
      </BottomBar>
    </>
  )
}
