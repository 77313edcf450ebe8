/*
 * Loads one after-sale by the id in the route and shows it in sections with the actions below.
 * Answered decides between the skeleton, the page for a missing after-sale and the facts. Sections
 * that need the steps or the trade source are given data from the whole detail, the others just
 * the after-sale. The actions get the answer's refetch, so that they can renew the page's data.
 */
import {postApiTradeReverseBuyDetailById} from '@/api/trade/after-sales'
import type {ReverseOrderDetail, ReverseTradeOrder} from '@/api/trade/after-sales'
import {AfterSaleActions} from '@/components/after-sales/actions'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {NoAfterSale} from '@/pages/after-sales/shared/no-after-sale'
import {ReturnAddress} from '@/pages/after-sales/shared/return-address'
import {t} from '@/services/intl'
import {Application} from './application'
import {Goods} from './goods'
import {MerchantLogistics} from './merchant-logistics'
import {Progress} from './progress'
import {Result} from './result'
import {isSentBack, ShippingWay} from './shipping-way'
import {AfterSaleTimeline} from './timeline'

/**
 * The value of archivedTime is never sent. It only tells whether to look among the archived
 * after-sales.
 */
interface Params {
  asid: number
  archivedTime?: number
}

/**
 * This merges ASDetail into the app's list of routes, so that TypeScript knows the page's params
 * wherever RouteParams is used.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    ASDetail: Params
  }
}

/**
 * Without an id no request is made and the answer is null.
 */
const getDetail = async ({asid, archivedTime}: Partial<Params>) =>
  asid ? postApiTradeReverseBuyDetailById({id: asid, isArchived: !!archivedTime}) : null

/**
 * The assertion on reverseTradeOrder relies on isEmpty, which has already sorted out a detail
 * without an after-sale or without its id.
 */
export default function AfterSaleDetail() {
  const params = useRouteParams<'ASDetail'>({asid: 'number', archivedTime: 'number'})
  const answer = useAnswer(getDetail, params, {isLive: true})
  return (
    <PageContainer title={t('trade.afterSales.afterSaleDetails')}>
      <Answered
        answer={answer}
        isEmpty={({reverseTradeOrder}) => !reverseTradeOrder?.id}
        empty={<NoAfterSale />}
        skeleton={<Skeleton kind="detail" />}
      >
        {(detail) => <Facts detail={detail} afterSale={detail.reverseTradeOrder!} refreshData={answer.refetch} />}
      </Answered>
    </PageContainer>
  )
}

interface FactsProps {
  detail: ReverseOrderDetail
  afterSale: ReverseTradeOrder
  refreshData: () => unknown
}

/**
 * Progress, MerchantLogistics and Result return null when they have nothing to say, so they need
 * no conditions here. ShippingWay does need one, as it goes inside the return address only if the
 * goods are sent back.
 */
const Facts = ({detail, afterSale, refreshData}: FactsProps) => (
  <>
    <Sections>
      <Progress detail={detail} />
      <MerchantLogistics afterSale={afterSale} />
      <ReturnAddress afterSale={afterSale}>
        {isSentBack(afterSale) && <ShippingWay afterSale={afterSale} />}
      </ReturnAddress>
      <Application afterSale={afterSale} />
      <Result detail={detail} />
      <Goods afterSale={afterSale} isInternal={detail.tradeSource?.channel?.code === 'INTERNAL'} />
      <AfterSaleTimeline detail={detail} />
    </Sections>
    <AfterSaleActions source="detail" {...{afterSale, refreshData}} />
  </>
)
