/*
 * Lets the buyer choose one promotion per level, the shop's and the platform's, for a single cart
 * line. The sheet keeps both choices in its own state, which starts from `data`, and each
 * `Choices` group changes one of them. Nothing is sent while the buyer picks: the button in the
 * footer turns both choices into one request, hands it to the cart's `change` and closes the
 * sheet.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {postApiTradeCartUpdateCampaign} from '@/api/trade/cart'
import {CampaignTag} from '@/components/cart/campaign-tag'
import {useCartActions} from '@/components/cart/context'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isForMembers, toCampaignChoice} from './promotions'
import type {LinePromotionInfo, Promotion} from './promotions'
import {styles} from './style'

interface Props {
  visible: boolean
  /** The result of `getPromotionInfo`. It is read only at first, so each opening needs a new `key`. */
  data: LinePromotionInfo
  cartLineId: number
  onClose: () => void
}

export function PromotionSheet({visible, data, cartLineId, onClose}: Props) {
  const {change} = useCartActions()
  const [shop, setShop] = useState(data.selectedShopPromo)
  const [platform, setPlatform] = useState(data.selectedPlatformPromo)

  const complete = () => {
    const cartLines = [toCampaignChoice(cartLineId, shop, platform)]
    // Any `becomes` marks the line's row as held while the change is wanted, but only 'nothing'
    // would take the line out of the cart's lists.
    change({
      lines: [{id: cartLineId, becomes: 'another one'}],
      request: (common) => postApiTradeCartUpdateCampaign({...common, cartLines}),
    })
    // Closes at once, without waiting for the request.
    onClose()
  }
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.cart.promotionModal.title')}
      onClose={onClose}
      footerProps={{btnText: t('common.action.complete'), onPress: complete}}
    >
      <Text style={styles.tip}>{t('trade.cart.promotionModal.tip')}</Text>
      <Choices
        title={t('trade.cart.promotionModal.shopPromoTitle')}
        promotions={data.shopPromotionList}
        chosen={shop}
        onChoose={setShop}
      />
      <Choices
        title={t('trade.cart.promotionModal.platformPromoTitle')}
        promotions={data.platformPromotionList}
        chosen={platform}
        onChoose={setPlatform}
      />
    </BottomSheet>
  )
}

/**
 * The "no promotion" entry is the last of its list, so it needs no border below it.
 */
const LAST = {Line: {borderBottomWidth: 0}}

interface ChoicesProps {
  title: string
  promotions: Promotion[]
  chosen: Promotion | undefined
  onChoose: (promotion: Promotion) => void
}

function Choices({title, promotions, chosen, onChoose}: ChoicesProps) {
  // A level without campaigns has an empty list, and then its title is left out too.
  if (!promotions.length) return null
  return (
    <View role="radiogroup" aria-label={title}>
      <Text style={styles.choicesTitle}>{title}</Text>
      {promotions.map((promotion) => (
        <Radio.RadioItem
          key={promotion.id}
          position="left"
          checked={promotion.id === chosen?.id}
          listItemProps={{multipleLine: true, styles: 'noUse' in promotion ? LAST : undefined}}
          onChange={() => onChoose(promotion)}
        >
          <View style={styles.choice}>
            {'playTags' in promotion && <CampaignTag>{promotion.playTags}</CampaignTag>}
            <Text style={styles.choiceText}>{describe(promotion)}</Text>
          </View>
        </Radio.RadioItem>
      ))}
    </View>
  )
}

/**
 * `noUse` must be ruled out first, because that entry has no description of its own.
 */
function describe(promotion: Promotion) {
  if ('noUse' in promotion) return t('trade.cart.productNoUsePromoDesc')
  return isForMembers(promotion) ? t('common.product.mark.member') : promotion.playDescription
}
