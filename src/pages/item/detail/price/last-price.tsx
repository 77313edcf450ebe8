import type {PropsWithChildren} from 'react'
import {Outdated} from '@/kit/outdated'
import {useItemDetail} from '../data/context'

/** For prices. They are those of the last choice until the backend has answered the new one. */
export const LastPrice = ({children}: PropsWithChildren) => (
  <Outdated isOutdated={!!useItemDetail().unanswered}>{children}</Outdated>
)
