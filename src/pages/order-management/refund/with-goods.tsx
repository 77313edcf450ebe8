import {useState} from 'react'
import type {ComponentProps, ReactNode} from 'react'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {t} from '@/services/intl'

interface Props<Data> {
  answer: ComponentProps<typeof Answered<Data>>['answer']
  hasGoods: (data: Data) => boolean
  children: (data: Data) => ReactNode
}

/** A form for the goods of an order. Until they have come, its button asks for them once more. */
export function WithGoods<Data>({answer, hasGoods, children}: Props<Data>) {
  // A login that has expired takes the answer away, but not what was filled in for it.
  const [loaded, setLoaded] = useState<Data>()
  const {data} = answer
  if (loaded === undefined && data && hasGoods(data)) setLoaded(data)
  if (loaded !== undefined) return children(loaded)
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
