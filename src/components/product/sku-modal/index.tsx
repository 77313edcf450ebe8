import {useState} from 'react'
import type {ComponentProps, ReactNode} from 'react'
import {View} from 'react-native'
import {postApiItemShopItemDynamic, postApiItemShopItemStatic} from '@/api/item/product'
import type {ShopItemDynamic, ShopSku} from '@/api/item/product'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useIsSlow} from '@/kit/use-is-slow'
import {t} from '@/services/intl'
import {ItemInfo} from './item-info'
import {Skus} from './skus'
import {PICTURE, styles} from './style'

export {Skus}

interface Choice {
  /** Undefined until something is chosen in each row. */
  selectedSku: ShopSku | undefined
  /** True if the choice is incomplete, or can't be bought at the moment. */
  addCartDisable: boolean
}

interface Props {
  visible: boolean
  options: {fetchStaticParams: {shopItemId?: number | undefined}}
  defaultShopSkuId?: number | undefined
  /** Picks the SKUs that are offered here from all that the shop has. */
  filterSkuList?: (skus: ShopSku[]) => ShopSku[]
  /** Its pictures show for a SKU that has none. */
  itemProps?: Omit<ComponentProps<typeof ItemInfo>, 'dynamicData'>
  /** Called when the sheet's button is pressed. The sheet changes nothing by itself. */
  handleSubmit?: (choice: Choice) => void
  renderFooter?: (choice: Choice) => ReactNode
  onChangeSku?: (sku: ShopSku | undefined) => void
  onClose: () => void
}

const canBeBought = (sku?: ShopItemDynamic | null) =>
  !!sku && sku.purchaseLimit !== 0 && sku.matchedBenefit?.benefitCampaignLink?.playType !== CAMPAIGN_SUB_TYPE.seckill

/** A sheet to choose one of an item's packs or models. Mount it again for each opening, or give it a new `key`. */
export function ItemSkuModal({visible, options, defaultShopSkuId, itemProps, ...props}: Props) {
  const {shopItemId} = options.fetchStaticParams
  const item = useAnswer(shopItemId ? postApiItemShopItemStatic : null, {shopItemId: shopItemId ?? 0}, {once: true})
  const offered = item.data?.shopSkuList ?? []
  const skus = props.filterSkuList?.(offered) ?? offered

  const [pressed, setPressed] = useState<ShopSku>()
  const [isIncomplete, setIncomplete] = useState(false)
  // While the choice is incomplete, the last complete one is still shown.
  const shown = pressed ?? skus.find(({id}) => id === defaultShopSkuId)
  const selectedSku = isIncomplete ? undefined : shown

  const {latitude: lat, longitude: lon} = useCommonPosition().location
  const query = {shopSkuId: shown?.id ?? 0, geoLocation: {lon, lat}}
  const now = useAnswer(shown ? postApiItemShopItemDynamic : null, query, {once: true, exact: true})
  const loading = useIsSlow(now.isLoading)
  const choice = {selectedSku, addCartDisable: !selectedSku || !canBeBought(now.data)}

  const change = (sku: ShopSku | undefined) => {
    props.onChangeSku?.(sku)
    setIncomplete(!sku)
    if (sku) setPressed(sku)
  }
  const submit = () => {
    props.handleSubmit?.(choice)
    props.onClose()
  }
  const button = now.isError
    ? {btnText: t('common.loadFailed.retry'), loading, onPress: now.refetch}
    : {btnText: t('item.actionBar.addCart'), loading, disabled: choice.addCartDisable, onPress: submit}
  const {renderFooter} = props
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.itemDetail.sku.selectRule')}
      onClose={props.onClose}
      footerProps={renderFooter ? {renderFooter: () => renderFooter(choice)} : button}
    >
      <View style={styles.body}>
        <Answered answer={item} skeleton={<Shapes />}>
          {({itemRenderTO}) => (
            <>
              <ItemInfo {...itemProps} dynamicData={{...shown, ...now.data}} />
              <Skus
                skuAttributes={itemRenderTO?.skuAttributes ?? []}
                skuList={skus}
                selectedSku={selectedSku}
                onChangeSku={change}
              />
            </>
          )}
        </Answered>
      </View>
    </BottomSheet>
  )
}

const Shapes = () => (
  <Skeleton fits style={styles.skeleton}>
    <View style={styles.info}>
      <SkeletonBlock width={PICTURE} height={PICTURE} />
      <View style={styles.facts}>
        <SkeletonBlock width="40%" height={25} />
        <SkeletonBlock width="60%" />
      </View>
    </View>
    <View style={styles.row}>
      <SkeletonBlock width={64} height={20} style={styles.title} />
      <View style={styles.chips}>
        <SkeletonBlock width={96} height={32} />
        <SkeletonBlock width={96} height={32} />
      </View>
    </View>
  </Skeleton>
)
