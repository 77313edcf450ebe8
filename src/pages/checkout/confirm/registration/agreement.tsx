import type {TradeRenderResult} from '@/api/trade/checkout'
import {Text} from '@/kit/text'

/** The kinds of promotion in an order whose rules the buyer must accept. */
export const agreementTypesOf = (_: TradeRenderResult): string[] => []

export const Agreement = ({types}: {types: string[]}) => <Text>{types}</Text>
