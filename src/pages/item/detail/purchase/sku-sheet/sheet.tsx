import {useState} from 'react'
import {View} from 'react-native'
import {delay} from 'es-toolkit/promise/delay'
import type {BuyingGroup} from '@/api/trade/group-buying'
import {postApiTradeMarketGroupGroupIsSucceed} from '@/api/trade/group-buying'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {Skus} from '@/components/product/sku-modal/skus'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSendOnce} from '@/hooks/use-send-once'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {roundQuantity} from '@/utils/number'
import {useItemDetail} from '../../data/context'
import {quantityIn, rangeOf} from '../../data/quantity'
import type {ChosenQuantity} from '../../data/quantity'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'
import {PurchaseButton} from '../button'
import {waysToBuy} from '../buttons'
import type {WayToBuy} from '../buttons'
import {SkuFacts} from './facts'
import {QuantityRow} from './quantity-row'
import {Series} from './series'
import {styles} from './style'
import {useChosenSku} from './use-chosen-sku'

export interface SkuSheetProps {
  visible: boolean
  source: PurchaseSource
  groupInfo?: BuyingGroup | undefined
  /** The quantity is kept when the sheet closes. */
  chosenQuantity: ChosenQuantity | undefined
  chooseQuantity: (chosen: ChosenQuantity) => void
  addCart: (quantity: number) => Promise<void>
  buyNow: (quantity: number, source: PurchaseSource) => Promise<void>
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

export default function SkuSheet({visible, groupInfo, onClose, ...props}: SkuSheetProps) {
  const item = useItemDetail()
  const {staticData, dynamicData} = item
  const {itemInfo, shopSkuList} = staticData
  const source = sourceFor(dynamicData, props.source)
  const chosenSku = useChosenSku()
  const range = rangeOf(dynamicData, itemInfo.businessType, source)
  const {min} = range
  const quantity = quantityIn(range, props.chosenQuantity)
  const ways = waysToBuy(item, source, groupInfo).map((way) => ({
    ...way,
    disabled: chosenSku.isShown ? way.disabled || quantity <= 0 : !chosenSku.failed,
  }))

  const join = async (groupId: number, purchaseSource: PurchaseSource) => {
    try {
      const answer = await postApiTradeMarketGroupGroupIsSucceed({id: groupId})
      if (!(await isStillShown())) return
      if (!answer?.value) return await props.buyNow(quantity, purchaseSource)
      const openNew = () => void props.buyNow(quantity, SOURCE_TYPE_MAP.GROUP_PURCHASE_BUY)
      showConfirmDialog('', t('item.actionBar.reOpenGroupValid'), openNew, {
        okText: t('item.actionBar.reOpenGroup'),
        cancelText: t('item.actionBar.reSelectGroup'),
      })
    } finally {
      props.closeAllModal()
    }
  }
  const [pressed, setPressed] = useState<string>()
  const sell = usePersistFn((text: string, pressedQuantity: number) => {
    const way = ways.find((one) => one.text === text)
    // Nobody buys a quantity that they haven't seen. But a 0 only showed because the last SKU is sold out.
    const isSameQuantity = !pressedQuantity || quantity === pressedQuantity
    if (!way || way.disabled || !chosenSku.isShown || !isSameQuantity) return undefined
    if (way.does === 'add') return props.addCart(quantity)
    const purchaseSource = way.source ?? source
    return way.groupId ? join(way.groupId, purchaseSource) : props.buyNow(quantity, purchaseSource)
  })
  const [press, isBusy, isStillShown] = useSendOnce(async ({text}: WayToBuy) => {
    setPressed(text)
    if (!(await chosenSku.load())) return
    await delay(0) // An answer may have changed the buttons and the quantity, so it is drawn first.
    await sell(text, quantity)
  })

  // The quantity stands above the buttons, so that the choices never push it out of sight.
  const footer = (
    <>
      <QuantityRow
        range={range}
        quantity={quantity}
        onChange={(next) => props.chooseQuantity({quantity: roundQuantity(next) || min, min})}
        style={isBusy && styles.busy}
      />
      <SheetButtons>
        {ways.map((way, index) => (
          <PurchaseButton
            key={way.text}
            isMain={index === ways.length - 1}
            face={way}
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
      onClose={onClose}
    >
      <View style={[styles.body, isBusy && styles.busy]}>
        <SkuFacts item={item} failed={chosenSku.failed} source={source} unit={range.unit} />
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
