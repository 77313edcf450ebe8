/*
 * Shows the parcels that belong to an order or to a given query, one at a time, with tabs if there
 * are several. The route parameters are turned into a query, `useAnswer` runs `findParcels` with
 * it, and `Answered` passes the rows on once they are there.
 */
import {useState} from 'react'
import {isPlainObject} from 'es-toolkit/predicate/isPlainObject'
import {postApiTradeFulfillmentPackagesAllSearch} from '@/api/trade/packages'
import type {PackageSearchQuery} from '@/api/trade/packages'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {readJson} from '@/utils/json'
import {Parcel} from './parcel'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderLogistics: {
      orderId?: number
      tradeType?: string
      /** A `PackageSearchQuery` as JSON. If it can be read, `orderId` is ignored. */
      sid?: string
    }
  }
}

/**
 * Without a query this gives null and sends no request.
 */
const findParcels = async (query: PackageSearchQuery | null) => query && postApiTradeFulfillmentPackagesAllSearch(query)

export default function OrderLogistics() {
  const {orderId, sid} = useRouteParams<'OrderLogistics'>({orderId: 'number'})
  const given = readJson<PackageSearchQuery | null>(sid, null)
  // A broken text is read as null, and an array such as `[7]` is no plain object, so both fall
  // back to `orderId`.
  const query = isPlainObject(given) ? given : orderId ? {tradeOrderId: orderId} : null
  const parcels = useAnswer(findParcels, query)
  const [chosen, choose] = useState(0)
  return (
    <PageContainer title={t('order.logistics.logisticsDetail')}>
      <Answered answer={parcels} empty={<NoData kind="parcels" text={t('order.logistics.cantFindLogisticsInfo')} />}>
        {(rows) => {
          // Should there be fewer rows than before, say two while `chosen` is 2, the first parcel
          // is shown. As the key of `Sections`, `place` also mounts the content anew for each
          // parcel.
          const place = chosen < rows.length ? chosen : 0
          return (
            <>
              {rows.length > 1 && (
                <Tabs
                  tabs={rows.map((_, index) => ({title: `${t('order.logistics.package')}${index + 1}`}))}
                  page={place}
                  onChange={choose}
                />
              )}
              <Sections key={place}>
                <Parcel parcel={rows[place]!} />
              </Sections>
            </>
          )
        }}
      </Answered>
    </PageContainer>
  )
}
