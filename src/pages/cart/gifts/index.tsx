/*
 * Lets the buyer choose goods of one cart campaign and writes the choice to the cart. The offers,
 * the goods taken before and the buyer's own changes are merged anew on each render, so the count,
 * the limit check and the request come from the same list. A confirm with something chosen adds
 * goods, and one with nothing chosen deletes what was taken before. The page goes back once the
 * change has gone through.
 */
import {useEffect, useState} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {postApiTradeCartBatchDelete, postApiTradeCartCampaignBatchAdd} from '@/api/trade/cart'
import type {CartCampaign, GiftLineInfo} from '@/api/trade/cart-campaigns'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {ACTIVITY_KEY_TYPE} from '@/constants/campaign'
import {CART_LINE_TAG} from '@/constants/cart'
import {followCartChange} from '@/hooks/pending-changes'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Toast} from '@/kit/toast'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {OptionRow} from './option-row'
import {getOffers, isChosen, limitOf, optionsOf} from './options'
import type {Changes} from './options'

/**
 * Declaration merging adds this route to the shared interface, which is where its name and the
 * types of its parameters come from.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    PromotionList: {
      campaignId: number
      shopId?: number
      /** The campaign as the cart has it, and the gifts that are in the cart already. */
      campaign?: CartCampaign
      giftLineInfoList?: GiftLineInfo[]
    }
  }
}

/** Chooses from the goods that a campaign of the cart gives away or sells for less. */
export default function Gifts() {
  const params = useRouteParams<'PromotionList'>({
    campaignId: 'number',
    shopId: 'number',
    campaign: 'object',
    giftLineInfoList: 'object',
  })
  const {campaignId = 0, shopId, campaign, giftLineInfoList: taken = []} = params
  useLeaveEmptyPage(!campaign, () => NavigationService.replace('Cart'))
  // Any other key counts as an exchange, also when the campaign is missing. The texts, the price
  // that is sent and the tag of the new lines depend on this.
  const isGift = campaign?.display?.key === ACTIVITY_KEY_TYPE.freeGift
  // A discount of "3" gives 3. A missing or unreadable one gives Infinity, so nothing is ever over
  // the limit.
  const limit = limitOf(campaign?.display?.details)

  const buyerId = shopperIdOf(useCommonData())
  const query = {
    id: campaignId,
    benefitDiscountTO: {id: campaignId, discount: {id: campaign?.discountId ?? undefined}},
    discountContentId: campaign?.validContentId ?? undefined,
    buyerId,
    lastMatchedStep: campaign?.lastMatchedStep ?? undefined,
    shopId,
  }
  const offers = useAnswer(campaign ? getOffers : null, query, {once: true})
  // Holds just what the buyer has altered, by option id. optionsOf lays it over the cart's state
  // last: a line taken with 2 pieces and the change {isChecked: false} gives an unticked option
  // that still says 2.
  const [changes, setChanges] = useState<Changes>({})
  const options = optionsOf(offers.data ?? [], taken, changes)
  const chosen = options.filter(isChosen)
  // Counts pieces and not options: one option with 2 pieces and one with 1 make 3, which a limit
  // of 3 still allows.
  const count = sumBy(chosen, ({selectedQuantity}) => selectedQuantity)
  const isOver = count > limit

  const tooMany = isGift ? 'trade.promotion.gift.canOnlyChooseAtMost' : 'trade.promotion.exchange.canOnlyChooseAtMost'
  // The effect doesn't read count, but needs it as a dependency. With a limit of 3, going from 4
  // to 5 leaves isOver true, and the message should show again.
  useEffect(() => {
    if (isOver) Toast.info(t(tooMany, {maxQuantity: limit}), 2)
  }, [isOver, count, limit, tooMany])

  const [confirm, isBusy, isStillShown] = useSendOnce(async () => {
    if (chosen.length) {
      await followCartChange(
        postApiTradeCartCampaignBatchAdd({
          campaignCartLineList: chosen.map(({id, selectedQuantity, businessDiscountPrc}) => ({
            selectShopCampaign: campaignId,
            skuQty: selectedQuantity,
            snapshotPrc: isGift ? 0 : (businessDiscountPrc ?? undefined),
            shopSkuId: id,
          })),
          cartLineIds: campaign?.lines?.map(String) ?? [],
          sourceType: isGift ? CART_LINE_TAG.gift : CART_LINE_TAG.exchange,
        }),
      )
      Toast.success(t('trade.payResult.addShoppingSuccess'), 1)
    } else {
      // The deletion goes by cart line, so it needs the lines that came with the route and not the
      // ids of the offers.
      const cartLineIds = taken.map(({cartLineId}) => cartLineId)
      await followCartChange(postApiTradeCartBatchDelete({cartLineIds, needRefreshCart: false}))
    }
    // goBack leaves whichever page is on top, so it must not run once the buyer has gone elsewhere
    // during the wait.
    if (await isStillShown(DOUBLE_TAP_MS)) NavigationService.goBack()
  })

  return (
    <PageContainer title={t(isGift ? 'trade.promotion.gift.choose' : 'trade.promotion.exchange.valueExchange')}>
      <Answered answer={offers} empty={<NoData kind="products" text={t('trade.promotion.nothing')} />}>
        {() => (
          <>
            <Sections>
              {options.map((option) => (
                <OptionRow
                  key={option.id}
                  {...{option, isGift}}
                  onChange={(change) => setChanges((now) => ({...now, [option.id]: {...now[option.id], ...change}}))}
                />
              ))}
            </Sections>
            <BottomBar summary={summaryOf(count, limit)}>
              <BarButton disabled={isOver} loading={isBusy} onPress={confirm}>
                {t('common.action.confirm')}
              </BarButton>
            </BottomBar>
          </>
        )}
      </Answered>
    </PageContainer>
  )
}

/**
 * Without a limit there is no second number to print, so the text names the count alone.
 */
const summaryOf = (count: number, limit: number) =>
  limit === Infinity
    ? `${t('trade.itemDetail.Selected')} ${count}`
    : t('trade.promotion.exchange.footer', {currentPurchaseNum: count, purchaseLimit: limit})
