/*
 * Draws the platform's campaigns, and below them a toggle if there are more than fit the folded
 * list. The parent owns `isOpen`: a press only asks for the opposite value.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {CartCampaign} from '@/api/trade/cart-campaigns'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {CampaignRow} from './campaign-row'
import {styles} from './style'

/**
 * Both the cut and the toggle use this limit, so a toggle never appears without hidden rows.
 */
const MAX_FOLDED = 3

interface Props {
  campaigns: CartCampaign[]
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
}

export const PlatformCampaigns = memo(function PlatformCampaigns({campaigns, isOpen, onToggle}: Props) {
  if (!campaigns.length) return null
  // With four campaigns the folded list holds the first three. With exactly three, nothing is cut
  // and no toggle is drawn.
  const shown = isOpen ? campaigns : campaigns.slice(0, MAX_FOLDED)
  return (
    <View style={styles.platform}>
      {shown.map((campaign) => (
        <CampaignRow key={campaign.id} campaign={campaign} noBottomBorder={campaign === shown.at(-1)} />
      ))}
      {campaigns.length > MAX_FOLDED && (
        <Touchable aria-expanded={isOpen} style={styles.toggle} onPress={() => onToggle(!isOpen)}>
          <Text style={styles.toggleText}>
            {t(isOpen ? 'trade.cart.table.platformPackupText' : 'trade.cart.table.platformExpandText')}
          </Text>
          <KitIcon name={isOpen ? 'up' : 'down'} size={12} color={themes.$colorIconBase} />
        </Touchable>
      )}
    </View>
  )
})
