/*
 * Shows the items of one distributor's shop as a paged list under a band about the shop, and lets
 * the owner share and remove them. The id from the route goes into the arguments of the
 * pagination, whose result carries both the rows and the shop itself. The page compares that
 * shop's distributor with the user to find out whether the shop is the user's own, which decides
 * the title, the kind of row and what an empty list offers. A removal passes from the row through
 * a question to `changeOwnShop`.
 */
import {useEffect} from 'react'
import {View} from 'react-native'
import {getApiDistributeShopDetail, getApiDistributeShopItemPage} from '@/api/distribute/shop'
import type {FrontItem} from '@/api/item/search'
import {withOptionsOfNow} from '@/api/request'
import {EditableRow} from '@/components/common/editable-list'
import {useEditing} from '@/components/common/editable-list/use-editing'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {productNameOf} from '@/components/product/card-parts/name'
import {ReferralCard} from '@/components/product/referral-card'
import {changeOwnShop, onOwnShopChange} from '@/components/product/referral-card/own-shop'
import {useFreshReward} from '@/components/product/referral-card/use-fresh-reward'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {BandSkeleton, ShopBand} from './shop-band'
import {shopIdOf} from './shop-id'
import {styles} from './style'

/**
 * Adds this route to the shared `RouteParams` by declaration merging, so that `useRouteParams`
 * knows its parameters.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionShop: {
      /** Without it the page shows the user's own shop. */
      shopId?: number | string | undefined
      /** The text of a scanned code: "shopId" and the shop's id. It takes precedence over `shopId`. */
      scene?: string
    }
  }
}

type Query = Omit<Parameters<typeof getApiDistributeShopItemPage>[0], 'distributeShopId'> & {shopId: number | undefined}

/**
 * Without a shop id, each page costs a second request, which looks up the user's own shop. If
 * there is none, the id is 0. Since `??` replaces only a missing id, the 0 that `shopIdOf` gives
 * for a wrong id is kept and doesn't open the own shop.
 */
async function getItems({shopId, ...page}: Query) {
  // The wrapper is made before the `await` below, so it belongs to the moment of the call and not
  // to the one when the shop's detail arrives.
  const getPage = withOptionsOfNow(getApiDistributeShopItemPage)
  return getPage({...page, distributeShopId: shopId ?? (await getApiDistributeShopDetail())?.id ?? 0})
}

/**
 * Sends one request per row, all at once. A single failure rejects the whole removal, although
 * other rows may be gone by then.
 */
const remove = (rows: readonly FrontItem[]) => Promise.all(rows.map(({id}) => changeOwnShop(id, false)))

export default function DistributorShop() {
  const shopId = shopIdOf(useRouteParams<'DistributionShop'>())
  const {id: userId} = useCommonData().distributorInfo
  useFreshReward()
  const paged = usePagination({
    getData: getItems,
    initArgs: {shopId},
    dataPath: 'shopItemPaging.data',
    totalPath: 'shopItemPaging.total',
  })
  const {editing, list} = useEditing(paged, remove)
  const {shop} = paged.result
  const distributorId = shop?.distributorId
  // The ids are compared as strings, since one may be a number and the other a string. Without the
  // check of `userId`, a guest would count as the owner while the shop is loading, because both
  // sides would be "undefined".
  const isOwn = !!userId && String(distributorId) === String(userId)

  // The owner may add items on pages above this one.
  const {refresh} = paged
  // React calls whatever `onOwnShopChange` returns as the cleanup, when `isOwn` or `refresh`
  // changes or the page closes.
  useEffect(() => (isOwn ? onOwnShopChange(refresh) : undefined), [isOwn, refresh])

  // The spread has to come first, so that the `deleteRows` below, which asks before it deletes,
  // replaces the one from `editing`.
  const asking = {
    ...editing,
    async deleteRows(rows: readonly FrontItem[]) {
      const isSure = await askYesNo(t('common.modal.tipTitle'), t('distribution.shop.removeItemConfirm'), {
        about: rows.map(productNameOf).join('\n'),
        okText: t('common.action.delete'),
      })
      if (isSure) await editing.deleteRows(rows)
    },
  }
  const drawCard = (item: FrontItem) => <ReferralCard item={item} distributorId={distributorId} actions={SHARE} />
  const drawRow = ({item}: {item: FrontItem}) =>
    isOwn ? (
      <EditableRow editing={asking} row={item} name={productNameOf(item)} drawCard={drawCard} />
    ) : (
      <View style={styles.row}>
        <ReferralCard item={item} distributorId={distributorId} actions={NONE} />
      </View>
    )
  const findItems = {
    text: t('distribution.promote.title'),
    onPress: () => NavigationService.navigate('DistributionSearch', {}),
  }

  return (
    <PageContainer title={t(isOwn ? 'distribution.shop.myShop' : 'distribution.shop.title')}>
      {shop ? <ShopBand shop={shop} shopId={shopId ?? shop.id} isOwn={isOwn} /> : list.loading && <BandSkeleton />}
      <PagedList
        list={list}
        empty={
          <NoData kind="products" text={t('distribution.shop.empty')} hasLink={!isOwn} actions={[isOwn && findItems]} />
        }
        skeleton={<Skeleton kind="products" />}
        contentContainerStyle={styles.list}
        renderItem={drawRow}
      />
      <Loading toast visible={editing.isDeleting} />
    </PageContainer>
  )
}

/**
 * These arrays live outside the component, so each render hands the cards the same object.
 */
const SHARE = ['share'] as const
const NONE = [] as const
