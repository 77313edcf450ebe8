/*
 * Offers two notices in place of an item: one if it doesn't exist, one with a retry if loading it
 * failed. Both bring their own header and a button that leads back to the goods.
 */
import {Header} from '@/components/common/header'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {openGoods} from '@/services/shopping-mode'

/**
 * A function, so that the text is translated at each render and not once when the module loads.
 */
const home = () => ({text: t('trade.payResult.backToHome'), onPress: openGoods})

export const ItemNotFound = () => (
  <>
    <Header />
    <NoData kind="products" text={t('trade.itemDetail.notFindProduct')} actions={[home()]} />
  </>
)

/** Shown if only the request has failed, so the item may exist. */
export const ItemFailed = (props: {error: unknown; onRetry: () => void}) => (
  <>
    <Header />
    <LoadFailed {...props} kind="products" text={t('trade.itemDetail.itemError')} actions={[home()]} />
  </>
)
