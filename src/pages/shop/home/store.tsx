/*
 * Builds the page of a loaded, open store: its head, the tabs, the content of the open tab and the
 * list of coupons. The route parameters choose only the first tab, and after that the presses
 * decide. The store's own page may turn out not to exist. It reports this upwards, and the goods
 * then take its place under the same tab. The coupons are loaded once here and shared by the head,
 * which shows short texts, and by the list that it opens.
 */
import {useCallback, useLayoutEffect, useMemo, useState} from 'react'
import {View} from 'react-native'
import {NO_PAGE} from '@/api/design'
import type {ShopDetail} from '@/api/item/shop'
import {RequestError} from '@/api/request'
import {CouponList} from '@/components/coupon/coupon-list'
import {getOffers} from '@/components/coupon/offers'
import {PageUnavailable} from '@/design/engine/page-unavailable'
import {DesignPage} from '@/design/page'
import {useAnswer} from '@/hooks/use-answer'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useSite} from '@/hooks/use-site'
import {Tabs} from '@/kit/tabs'
import {getCommonData, useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import type {RouteParams} from '@/services/navigation/types'
import {createStyle} from '@/utils/style'
import {StoreCartBar} from './cart'
import {useStoreCart} from './cart/use-store-cart'
import {StoreCategories} from './category'
import {StoreContacts} from './contacts'
import {StoreHead} from './head'
import {couponTextsOf} from './head/coupon-texts'
import {StoreInfo} from './info'

const styles = createStyle({
  tabs: {borderBottomWidth: 1, borderBottomColor: '$colorBorder', backgroundColor: '$white'},
  body: {flex: 1},
})

/**
 * `currentIndex` of the route points into this list, so the order is part of what links mean. The
 * store's own page is added in front of it separately and doesn't shift the numbers.
 */
const TABS = ['items', 'contacts', 'info'] as const
type Tab = 'home' | (typeof TABS)[number]

const titles = {
  home: 'shop.basic.homePage',
  items: 'shop.basic.item',
  contacts: 'shop.staff.title',
  info: 'shop.info.title',
} as const

export type StoreParams = Partial<RouteParams['ShopHome']>

/**
 * The id is left out because `shop` already carries it.
 */
interface Props extends Omit<StoreParams, 'shopId'> {
  shop: ShopDetail
}

export function Store({shop, selectKey, currentIndex, ...params}: Props) {
  const {showShopIndex} = useAppConfig()
  const tabs: readonly Tab[] = showShopIndex ? ['home', ...TABS] : TABS
  // An index of 1 gives the contacts. A missing index becomes -1 and, like 3 or more, finds
  // nothing, which leaves the choice to the default below.
  const wanted = selectKey === 'item' ? 'items' : TABS[currentIndex ?? -1]
  // The parameters count only when the component mounts. Other parameters have an effect because
  // `ShopHome` gives each set its own key and so mounts a new visit.
  const [chosen, setChosen] = useState<Tab | undefined>(wanted)
  // As long as nothing was chosen, the tab follows the first of the list, even if the app's
  // configuration changes that list later.
  const tab = chosen ?? tabs[0]
  // This lives here and not in `StoreFront`, which unmounts with each change of tab and would
  // forget it and ask again.
  const [hasFront, setHasFront] = useState(true)
  // `tab` is what the bar marks and `content` what is drawn below. They differ only if the store
  // has no page of its own: the first tab stays marked while the goods show.
  const content = tab === 'home' && !hasFront ? 'items' : tab

  const {merchantId} = shop
  const offers = useAnswer(merchantId ? getOffers : null, {merchantId, pageNo: 1, pageSize: 10})
  // Without the memo, a missing answer would give a new empty array on each render, and the texts
  // would be calculated anew each time.
  const coupons = useMemo(() => offers.data ?? [], [offers.data])
  const texts = useMemo(() => couponTextsOf(coupons), [coupons])
  const [isOpen, setOpen] = useState(false)
  const openOffers = useCallback(() => setOpen(true), [])
  const hideOffers = () => setOpen(false)

  // While the offers are loading the head gets undefined, so it can tell this from a store without
  // coupons, for which the texts have been worked out.
  return (
    <>
      <StoreHead shop={shop} offers={offers.isPending ? undefined : texts} onOffers={openOffers} />
      <Tabs
        tabs={tabs.map((name) => ({title: t(titles[name])}))}
        page={tabs.indexOf(tab)}
        onChange={(index) => setChosen(tabs[index])}
        style={styles.tabs}
      />
      <View style={styles.body}>
        {content === 'home' && (
          <StoreFront shop={shop} preview={params._pre_ === '1'} onMissing={() => setHasFront(false)} />
        )}
        {content === 'items' && <StoreGoods {...params} shop={shop} />}
        {content === 'contacts' && <StoreContacts {...shop} />}
        {content === 'info' && <StoreInfo shop={shop} />}
      </View>
      <CouponList isInShop visible={isOpen} coupons={coupons} onHide={hideOffers} onRefresh={offers.refetch} />
    </>
  )
}

interface FrontProps {
  shop: ShopDetail
  preview: boolean
  /** Called if the store has no such page. */
  onMissing: () => void
}

/** A page that the store has designed itself. */
function StoreFront({shop, preview, onMissing}: FrontProps) {
  const {url} = useCurrentRoute()
  // The address is left out of what the designed page receives. The memo keeps the same object
  // until the shop changes.
  const shopInfo = useMemo(() => {
    const {address: _, ...facts} = shop
    return facts
  }, [shop])
  // The site of the page from which the shopper came. Not every page has one, and then it is the mall's own.
  const [site] = useState(() => {
    // The state's initial function runs once, so the site stays fixed for this mount even if the
    // common data changes meanwhile.
    const {designScope, designHost, appConfig} = getCommonData()
    return {scope: designScope, host: designHost ?? appConfig.platformDesignDomain ?? ''}
  })
  const {ownScope} = useSite(site)
  // Only the code `NO_PAGE` means that the store has no page, and the goods replace it then. Other
  // errors, such as a lost connection, may pass, so they offer a retry.
  return (
    <DesignPage
      path={`/shops/${shop.id}/index`}
      scope={ownScope}
      shopInfo={shopInfo}
      preview={preview}
      currentUrl={url}
      currentPageName={t('shop.page.title')}
      failed={(retry, error) =>
        error instanceof RequestError && error.code === NO_PAGE ? (
          <NoFront onMissing={onMissing} />
        ) : (
          <PageUnavailable onRetry={retry} error={error} />
        )
      }
    />
  )
}

/**
 * The parent's state must not be set while rendering, so the report waits for an effect. A layout
 * effect runs before the screen is painted, so the goods replace the empty place without a visible
 * gap. The empty list of dependencies makes it report once per mount, although `onMissing` is a
 * new function on each render.
 */
function NoFront({onMissing}: Pick<FrontProps, 'onMissing'>) {
  useLayoutEffect(onMissing, [])
  return null
}

/**
 * The categories show with or without a cart, and the bar is added only if `useStoreCart` reports
 * one. `checkOut` is taken out of the rest because the bar expects it under another name.
 */
function StoreGoods({shop, shopFId, shopSId}: Pick<Props, 'shop' | 'shopFId' | 'shopSId'>) {
  const {hasCart, checkOut, ...cart} = useStoreCart(shop)
  return (
    <>
      <StoreCategories shopId={shop.id} shopFId={shopFId} shopSId={shopSId} />
      {hasCart && <StoreCartBar {...cart} minimumFee={shop.minimumFee} mobile={shop.mobile} onCheckOut={checkOut} />}
    </>
  )
}
