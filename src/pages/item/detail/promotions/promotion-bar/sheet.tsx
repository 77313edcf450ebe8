/*
 * Lists an item's promotions with their descriptions and periods in a bottom sheet. A press asks
 * for the scope of that promotion and then opens the search for the goods that take part. The
 * sheet closes only after the navigation, and if it has been closed during the request, no search
 * opens.
 */
import {postApiPromotionWebCampaignScopeType} from '@/api/promotion'
import type {CampaignScope} from '@/api/promotion'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Touchable} from '@/components/common/touchable'
import {byId, useSendLast} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import type {ItemPromotion, ItemPromotionEntry} from '../../data/records'
import {styles as shared} from '../style'
import {PromotionLabel} from './label'
import {styles} from './style'

interface ListProps {
  promotions: readonly ItemPromotionEntry[]
  onClose: () => void
}

/**
 * Turns a scope into the search's parameters. The promotion's id is added only when the scope
 * names specific items, and the shops only when it names specific shops and lists them. With a
 * null scope just the purpose is left, which takes the first text there is of description, tag and
 * name.
 */
const searchFor = ({id: campaignId, playDescription, playTags, name}: ItemPromotion, scope: CampaignScope | null) => ({
  purpose: {promotion: playDescription || playTags || name},
  ...(scope?.itemScopeType === 'SPECIFY_CONTAINS' && {campaignId, keyword: ''}),
  ...(scope?.shopScopeType === 'SPECIFY_CONTAINS' && scope.shopIds && {shopIds: scope.shopIds}),
})

export const PromotionSheet = ({visible, ...list}: ListProps & {visible: boolean}) => (
  <BottomSheet
    visible={visible}
    title={t('trade.itemDetail.promotion.label')}
    style={shared.sheet}
    onClose={list.onClose}
  >
    <Promotions {...list} />
  </BottomSheet>
)

/** A component of its own, because it ends when the sheet closes. A promotion that was pressed then doesn't open late. */
function Promotions({promotions, onClose}: ListProps) {
  const [showGoods, isBusy, isStillShown] = useSendLast(byId, async (promotion: ItemPromotion) => {
    const scope = await postApiPromotionWebCampaignScopeType(promotion.id)
    // Has to stand between the request and the navigation. If the answer takes two seconds and the
    // sheet closes after one, the handler ends here and the buyer stays on the item page.
    if (!(await isStillShown())) return
    NavigationService.navigate('Search', searchFor(promotion, scope))
    onClose()
  })
  // All entries share one busy state, so a request for one promotion marks the others as busy too.
  return promotions.map(({activity}, place) => (
    <Touchable
      key={activity.id}
      role="link"
      aria-busy={isBusy}
      style={[styles.entry, place > 0 && styles.ruled]}
      onPress={() => showGoods(activity)}
    >
      <PromotionLabel promotion={activity} />
      <Text numberOfLines={2} style={styles.full}>
        {activity.playDescription}
      </Text>
      <Text style={styles.time}>
        {formatDate(activity.startAt)} ~ {formatDate(activity.expiredAt)}
      </Text>
    </Touchable>
  ))
}
