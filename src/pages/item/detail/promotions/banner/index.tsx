/*
 * Shows an item's promotion as a banner with its price, a line below that, a countdown and a
 * button for its rules. PromotionBanner picks the promotion and the price to compare it with,
 * Banner lays them out, and BelowPrice and TimeLeft fill in their parts. When the time is up,
 * TimeLeft reloads the item through the context from which the banner also reads, so new data
 * redraws or removes it.
 */
import {View} from 'react-native'
import {FormerPrice} from '@/components/common/former-price'
import {IconButton} from '@/components/common/icon-button'
import {laterSheet} from '@/components/common/later-sheet'
import {Money} from '@/components/common/money'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {TimeBoxes} from '@/components/common/rest-time-countdown/time-boxes'
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {themes} from '@/constants/themes'
import {useSheet} from '@/hooks/use-sheet'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {useItemDetail} from '../../data/context'
import {getBannerPromotion, promotionPriceOf} from '../../data/promotion'
import type {SinglePromotion} from '../../data/records'
import {styles} from './style'
import {PROMOTION_WORDS} from './words'

/**
 * The sheet's code is imported on demand, and Banner mounts it once key is above 0.
 */
const RulesSheet = laterSheet(() => import('./rules-sheet'))

/** The backend needs a moment to start or end a promotion. */
const SWITCH_MS = 4000

export function PromotionBanner() {
  const {dynamicData} = useItemDetail()
  const promotion = getBannerPromotion(dynamicData)
  // A price of 0 counts as missing and gives way to the sku's originalPrc. If that is missing too,
  // there is no subsidy line.
  return promotion && <Banner promotion={promotion} ordinaryPrice={dynamicData.price || dynamicData.sku?.originalPrc} />
}

interface Props {
  promotion: SinglePromotion
  ordinaryPrice: number | null | undefined
}

function Banner({promotion, ordinaryPrice}: Props) {
  const {promotionType, isStart, hasSubsidy} = promotion
  const words = PROMOTION_WORDS[promotionType]
  // The environment holds the article's id under the name given in words. A missing one becomes
  // NaN, which is falsy like 0, so the button that opens the sheet isn't drawn.
  const rulesId = Number(useEnv()[words.article])
  // React wants key apart from spread props, so it is taken out here. A changed key mounts the
  // sheet afresh.
  const {key, open, ...sheet} = useSheet()
  const price = promotionPriceOf(promotion)
  // A running promotion counts down to its end, a coming one to its start. undefined leaves out
  // both label and countdown, while 0 still shows them.
  const restTime = isStart ? promotion.expiredRest : promotion.startTimeRest
  // TimeLeft has isStart in its key, so a promotion that starts while the page is open gets a new
  // countdown. The subsidy is the gap between the prices: 10000 against 8000 shows 2000, and
  // without a gap the line is missing.
  return (
    <View style={styles.ground}>
      <View style={styles.banner}>
        <View style={styles.prices}>
          <Money testID="item-price" amount={price} size={24} sideSize={16} color={themes.$amberInk} />
          <BelowPrice promotion={promotion} ordinaryPrice={ordinaryPrice} />
        </View>
        <View style={styles.time}>
          <View style={styles.label}>
            {!!rulesId && (
              <IconButton
                type="information"
                label={t(words.rules)}
                icon={{size: 14}}
                iconColor={themes.$amberInk}
                onPress={open}
              />
            )}
            {restTime !== undefined && (
              <Text style={styles.text}>
                {t(isStart ? 'trade.itemDetail.promotion.startLabel' : 'trade.itemDetail.promotion.unStartLabel', {
                  label: t(words.name),
                })}
              </Text>
            )}
          </View>
          {restTime !== undefined && <TimeLeft key={`${promotionType} ${isStart}`} restTime={restTime} />}
        </View>
      </View>
      {hasSubsidy && price != null && !!ordinaryPrice && ordinaryPrice > price && (
        <Text style={[styles.text, styles.subsidy]}>
          {t('trade.itemDetail.promotion.subsidy', {
            amount: formatPrice({price: ordinaryPrice - price}),
          })}
        </Text>
      )}
      {key > 0 && <RulesSheet key={key} {...sheet} articleId={rulesId} title={t(words.rules)} />}
    </View>
  )
}

function BelowPrice({promotion, ordinaryPrice}: Props) {
  const {medicineType} = useItemDetail().staticData.itemInfo
  const {promotionType, activity} = promotion
  // A presale has no former price here, because PromotionExtra shows it. Its line tells whether
  // the price above is a deposit or the full payment.
  if (promotionType !== CAMPAIGN_SUB_TYPE.presale) {
    const price = promotionPriceOf(promotion)
    return <FormerPrice former={ordinaryPrice} price={price} medicineType={medicineType} style={styles.text} />
  }
  const isDeposit = activity.preSellPayTypeDict === PRESALE_TYPE.deposit
  return (
    <Text style={styles.text}>
      {t(isDeposit ? 'trade.itemDetail.promotion.presellPre' : 'trade.itemDetail.promotion.fullPayment')}
    </Text>
  )
}

/** A countdown that starts with less never reports its end, so the item would keep this price. */
const SHORTEST_MS = 1000

/**
 * When the countdown ends, the item is loaded again. A buyer who is on another page sees the new price on the return.
 */
function TimeLeft({restTime}: {restTime: number}) {
  const {busyWhile, reload} = useItemDetail()
  const isStillShown = useStillShown()
  // Loading at once could bring back the promotion that has just ended, so the 4000 ms go to
  // isStillShown and reload waits for its answer.
  const showNext = async () => {
    if (await isStillShown(SWITCH_MS)) await reload()
  }
  // The first check has no delay and comes before busyWhile, so a page that is no longer shown
  // isn't made busy. busyWhile is handed the promise of showNext, which is already running by
  // then.
  const end = async () => {
    if (await isStillShown()) await busyWhile(showNext())
  }
  // A restTime of 300 is raised to 1000; 5000 stays as it is.
  return (
    <RestTimeCountdown restTime={Math.max(restTime, SHORTEST_MS)} onEnd={end}>
      {(left) => <TimeBoxes {...left} color={themes.$amberInk} />}
    </RestTimeCountdown>
  )
}
