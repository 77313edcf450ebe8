/*
 * Shows one store as a marker on a map. The store is loaded by the id in the route and handed to
 * `ShopLocation`, which needs coordinates to draw anything. A missing id, a missing store and a
 * store without a usable place all end in the same message.
 */
import {getApiItemShopShopQuery} from '@/api/item/shop'
import type {ShopDetail} from '@/api/item/shop'
import {Answered} from '@/components/common/answered'
import {MapView} from '@/components/common/map-view'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import {t} from '@/services/intl'
import {regionOf} from '@/utils/address'
import {toSpot} from '@/utils/spot'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ShopMap: {shopId: number}
  }
}

const styles = createStyle({map: {flex: 1}})

const NoPlace = () => <NoData kind="addresses" text={t('item.store.noAddress')} hasLink />

export default function ShopMap() {
  const {shopId} = useRouteParams<'ShopMap'>({shopId: 'number'})
  // An id that isn't a usable number leads to no request. The skeleton is then the message, as
  // waiting would never end.
  const shop = useAnswer(shopId ? getApiItemShopShopQuery : null, {id: shopId ?? 0}, {once: true})
  return (
    <PageContainer title={t('item.store.map')}>
      <Answered answer={shop} empty={<NoPlace />} skeleton={shopId ? <Loading styles={styles.map} /> : <NoPlace />}>
        {(found) => <ShopLocation {...found} />}
      </Answered>
    </PageContainer>
  )
}

/**
 * The `site…` fields are used for the place, the title and the address, so the three belong
 * together.
 */
function ShopLocation({id, siteName, districtList, siteAddress, siteLatitude, siteLongitude}: ShopDetail) {
  const center = toSpot(siteLatitude, siteLongitude)
  // Without a spot there is nothing to centre on. Coordinates of 0 and 0 count as no place too, as
  // the tests for this page show.
  if (!center) return <NoPlace />
  const {province, city, region, street} = regionOf(districtList)
  // The description joins the names of the areas with the street address in one line. The spread
  // adds the coordinates, so the marker sits exactly in the centre of the map.
  const marker = {
    id,
    title: siteName ?? undefined,
    description: inOneLine(...areaNames(province, city, region, street), siteAddress),
    hasBubble: true,
    ...center,
  }
  return <MapView center={center} zoom={13} markers={[marker]} style={styles.map} />
}
