import {useState} from 'react'
import {View} from 'react-native'
import {postApiTradeMarketGroupGroupIsSucceed} from '@/api/trade/group-buying'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {Skus} from '@/components/product/sku-modal/skus'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {asOfNow} from '@/hooks/as-of-now'
import {askToCheck} from '@/hooks/pending-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {isSignedIn, loginIntercept} from '@/services/login'
import {showConfirmDialog} from '@/utils/dialogs'
import {roundQuantity} from '@/utils/number'
import {useItemDetail} from '../../data/context'
import type {GroupToJoin, ItemDetail} from '../../data/context'
import {quantityIn, rangeOf} from '../../data/quantity'
import type {ChosenQuantity} from '../../data/quantity'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'
import {PurchaseButton} from '../button'
import {waysToBuy} from '../buttons'
import type {WayToBuy} from '../buttons'
import {isOutOfReach} from '../checkout-input'
import type {Choice} from '../checkout-input'
import type {useBuying} from '../use-buying'
import {SkuFacts} from './facts'
import {QuantityRow} from './quantity-row'
import {Series} from './series'
import {styles} from './style'
import {useChosenSku} from './use-chosen-sku'
import {useLeaving} from './use-leaving'

export interface SkuSheetProps extends Pick<ReturnType<typeof useBuying>, 'addCart' | 'buyNow'> {
  visible: boolean
  source: PurchaseSource
  groupInfo?: GroupToJoin | undefined
  /** The page keeps the quantity when the sheet closes, until something is bought. */
  chosenQuantity: ChosenQuantity | undefined
  chooseQuantity: (chosen: ChosenQuantity) => void
  onClose: () => void
  /** Closes this sheet and the list of open groups. */
  closeAllModal: () => void
}

/**
 * Only group items can also be bought outside of their promotion. If the buyer has come from a group item to another
 * item of the series, the sheet may still be open for that.
 */
const sourceFor = ({singlePromotion}: ItemDynamicData, source: PurchaseSource) =>
  source === SOURCE_TYPE_MAP.BUY_NOW_ORIGIN &&
  singlePromotion &&
  singlePromotion.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing
    ? SOURCE_TYPE_MAP.BUY_NOW
    : source

/** What the sheet offers of the SKU that the page has loaded. */
function offerOf(item: ItemDetail, opening: Pick<SkuSheetProps, 'source' | 'groupInfo' | 'chosenQuantity'>) {
  const {staticData, dynamicData} = item
  const source = sourceFor(dynamicData, opening.source)
  const range = rangeOf(dynamicData, staticData.itemInfo.businessType, source)
  const quantity = quantityIn(range, opening.chosenQuantity)
  const ways = waysToBuy(item, source, opening.groupInfo).map((way) => ({
    ...way,
    disabled: way.disabled || quantity <= 0,
  }))
  return {skuId: dynamicData.sku?.id, source, range, quantity, ways}
}

export default function SkuSheet({
  visible,
  onClose,
  chooseQuantity,
  addCart,
  buyNow,
  closeAllModal,
  ...opened
}: SkuSheetProps) {
  // Once something is in the cart, the page's quantity begins anew. That of the sheet doesn't change before people's eyes:
  // it may still slide away, or it may be the next one already.
  const [chosenQuantity, setChosenQuantity] = useState(opened.chosenQuantity)
  const opening = {...opened, chosenQuantity}
  const item = useItemDetail()
  const {itemInfo, shopSkuList} = item.staticData
  const {groupInfo} = opening
  const chosenSku = useChosenSku()
  const {awaited} = chosenSku
  const {source, range, quantity, ways} = offerOf(item, opening)
  const {leave, sheet} = useLeaving(closeAllModal)

  const [openGroup] = useSendOnce((count: number) =>
    buyNow(sheet, {quantity: count, source: SOURCE_TYPE_MAP.GROUP_PURCHASE_BUY}),
  )
  async function join(groupId: number, purchase: Choice) {
    try {
      const answer = await sheet.wait(postApiTradeMarketGroupGroupIsSucceed({id: groupId}))
      if (!(await isStillShown())) return
      if (!answer?.value) return await buyNow(sheet, purchase)
      showConfirmDialog('', t('item.actionBar.reOpenGroupValid'), () => openGroup(purchase.quantity), {
        okText: t('item.actionBar.reOpenGroup'),
        cancelText: t('item.actionBar.reSelectGroup'),
      })
    } finally {
      sheet.close()
    }
  }
  const [pressed, setPressed] = useState<string>()
  const [isPickup, expectPickup] = useState(isOutOfReach(item))
  const [press, isBusy, isStillShown] = useSendOnce(async ({text, does}: WayToBuy) => {
    // If a guest signed in only after the SKU has loaded, the login page might open above another page.
    if (does === 'add' && !isSignedIn() && !(await loginIntercept())) return
    setPressed(text)
    const add = asOfNow(addCart) // The buyer may leave the page before the SKU has loaded.
    const loading = chosenSku.load()
    const isLoaded = await (does === 'add' ? loading : sheet.wait(loading))
    const now = isLoaded && offerOf({...item, ...item.getNow(), unanswered: undefined}, opening)
    // Nobody buys a quantity that they haven't seen. A 0 only shows while the last SKU is sold out.
    const isAsSeen = now && now.skuId === chosenSku.id && now.quantity === (quantity || 1)
    const way = isAsSeen && now.ways.find((one) => one.text === text && !one.disabled)
    if (!way) {
      // A buyer who has left the page believes that the goods are in the cart.
      if (!(await isStillShown())) return void (does === 'add' && Toast.info(t('common.product.addFailed')))
      return isLoaded ? askToCheck(t('common.request.pageChanged')) : undefined // The page tells what has failed.
    }
    if (way.does === 'add') return add(sheet, now.quantity)
    // The phone may have been located since the sheet was opened. Where nothing is delivered, the order is a pick-up.
    if (!isPickup && isOutOfReach({...item, ...item.getNow()})) {
      expectPickup(true)
      return askToCheck(t('item.actionBar.notDelivered'))
    }
    const purchase = {quantity: now.quantity, source: way.source ?? now.source, groupInfo}
    return way.groupId ? join(way.groupId, purchase) : buyNow(sheet, purchase)
  })

  // The quantity stands above the buttons, so that the choices never push it out of sight.
  const footer = (
    <>
      <QuantityRow
        range={range}
        quantity={quantity}
        onChange={(next) => {
          const chosen = {quantity: roundQuantity(next) || range.min, min: range.min}
          setChosenQuantity(chosen)
          chooseQuantity(chosen)
        }}
        style={isBusy && styles.busy}
      />
      <SheetButtons>
        {ways.map((way, index) => (
          <PurchaseButton
            key={way.text}
            isMain={index === ways.length - 1}
            face={chosenSku.isShown ? way : {...way, disabled: !awaited}}
            isBusy={isBusy && pressed === way.text}
            onPress={() => press(way)}
          />
        ))}
      </SheetButtons>
    </>
  )
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.itemDetail.sku.selectRule')}
      style={styles.sheet}
      footerProps={{renderFooter: () => footer}}
      onClose={() => {
        leave()
        onClose()
      }}
    >
      <View style={[styles.body, isBusy && styles.busy]}>
        <SkuFacts item={item} awaited={awaited} hasFailed={chosenSku.hasFailed} source={source} unit={range.unit} />
        <Series item={item} source={source} groupInfo={groupInfo} />
        <Skus
          selectedSku={chosenSku.start}
          skuAttributes={itemInfo.skuAttributes}
          skuList={shopSkuList}
          onChangeSku={chosenSku.choose}
        />
      </View>
    </BottomSheet>
  )
}
