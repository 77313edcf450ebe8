/*
 * Wraps `Answered` for an order, with a fixed size and a fixed text for an empty result.
 */
import type {ComponentProps} from 'react'
import type {OmsOrder} from '@/api/order-management/orders'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'

/**
 * `size` and `empty` are left out, because they are set here.
 */
type Props = Pick<ComponentProps<typeof Answered<OmsOrder>>, 'answer' | 'skeleton' | 'children'>

/** What is audited, once it was found. */
export const Found = (props: Props) => (
  <Answered {...props} size="small" empty={<NoData kind="orders" size="small" text={t('orderManagement.noOrder')} />} />
)
