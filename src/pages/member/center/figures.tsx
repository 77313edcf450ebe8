/*
 * Shows a card's points, spending, number of purchases and coins as coloured tiles with a note
 * below. Figures picks the values and their fallbacks, and Figure draws one tile from them. A tile
 * with a handler becomes a link with an arrow, and one without is a plain view, so the caller
 * controls what can be opened by passing or leaving out openPoints and openCoins.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {CardData} from '@/pages/member/shared/card'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  card: CardData
  openPoints?: () => void
  openCoins?: () => void
}

export function Figures({card, openPoints, openCoins}: Props) {
  // A missing number of points or purchases shows as "-", while a real 0 stays 0 because ?? keeps
  // it. Coins show 0 when missing, and their tile is left out if newCrm is set.
  const {integral, consumptionAmount: amount, consumptionNumber, electronicCurrency, newCrm} = card
  return (
    <>
      <View style={styles.figures}>
        <Figure
          icon="jifenshangcheng"
          colour={ORANGE}
          title={t('user.userCenter.points')}
          value={integral ?? '-'}
          onPress={openPoints}
        />
        <Figure icon="consumption" colour={TEAL} title={t('member.card.amount')} value={formatPrice({price: amount})} />
        <Figure icon="orders" colour={BLUE} title={t('member.card.count')} value={consumptionNumber ?? '-'} />
        {!newCrm && (
          <Figure
            icon="wallet"
            colour={ROSE}
            title={t('user.member.myCurrency')}
            value={electronicCurrency || 0}
            onPress={openCoins}
          />
        )}
      </View>
      <Text style={styles.note}>{t('member.card.countNote')}</Text>
    </>
  )
}

/**
 * The order matters, as Figure unpacks the pair by position: the first colour goes to the icon,
 * the second to the background.
 */
type Colour = readonly [ink: string, tint: string]
const ORANGE: Colour = ['#C96A00', '#FFF0DA']
const TEAL: Colour = [themes.$primaryDeep, themes.$primaryTint]
const BLUE: Colour = ['#2A6FC9', '#E4EEFC']
const ROSE: Colour = ['#C93D62', '#FCE6EC']

interface FigureProps {
  icon: IconType
  colour: Colour
  title: string
  value: string | number
  onPress?: (() => void) | undefined
}

function Figure({icon, colour: [ink, tint], title, value, onPress}: FigureProps) {
  const look = [styles.figure, {backgroundColor: tint}]
  const content = (
    <>
      <View style={styles.figureHead}>
        <Icon type={icon} size={18} color={ink} />
        <Text style={styles.title}>{title}</Text>
        {onPress && <Arrow />}
      </View>
      <Text style={styles.value}>{value}</Text>
    </>
  )
  // Without a handler the tile must not be announced as a link or react to a press.
  if (!onPress) return <View style={look}>{content}</View>
  return (
    <Touchable role="link" style={look} onPress={() => onPress()}>
      {content}
    </Touchable>
  )
}
