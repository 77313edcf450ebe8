/*
 * Draws a live room as a card that passes the room's `outNo` to toWxLiveRoom when pressed. The two
 * layouts, with the texts below the picture or beside it, hand the same props to the same parts
 * and differ in their styles. The badge and the date are worked out from the status twice, once
 * for the picture and once for the card's label. A room without an id gets no picture and is
 * hidden from screen readers, but the cover keeps its size.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {LiveRoom} from '@/api/live'
import {Icon} from '@/components/common/icon'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import type {TouchableProps} from '@/components/common/touchable'
import {useLive} from '@/components/product/use-live'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {pictureUrl} from '@/utils/picture-url'
import {badgeOf, dateLineOf} from './status'
import {styles} from './style'

export interface RoomCardProps {
  /** Without a room the card is an empty placeholder. */
  data?: Partial<LiveRoom>
  /**
   * Of the whole card in the vertical layout, but of the picture alone in the horizontal one.
   * Without it the picture is 140 wide.
   */
  width?: number
  height?: number
  /** The texts to show: "showName" and "showAnchorName". */
  contentShow?: readonly string[]
  numberOfLines?: number
  /**
   * Drops the padding of 8 around the badge and the date, and stretches the date over the
   * picture's full width.
   */
  badgesAtEdge?: boolean
  /**
   * Takes the date off the picture. The card's label still has it.
   */
  hideTime?: boolean
  hasRoundCorners?: boolean
  style?: StyleProp<ViewStyle>
}

export const VerticalItem = ({style, ...props}: RoomCardProps) => (
  <Card room={props.data} style={[{width: props.width}, style]}>
    <LiveImage {...props} />
    <LiveInfo {...props} style={styles.below} />
  </Card>
)

export const HorizontalItem = ({style, ...props}: RoomCardProps) => (
  <Card room={props.data} style={[styles.row, style]}>
    <LiveImage {...props} />
    <LiveInfo {...props} style={styles.beside} />
  </Card>
)

function Card({room = {}, style, children}: TouchableProps & {room?: Partial<LiveRoom>}) {
  const {toWxLiveRoom} = useLive()
  const badge = badgeOf(room)
  // What is missing is filtered out before joining, so no stray spaces are left: a waiting room
  // without a start time gives its badge and its name.
  const label = [badge && t(badge.text), room.name, dateLineOf(room)].filter(Boolean).join(' ')
  return (
    <Touchable
      aria-label={label}
      aria-hidden={!room.id}
      style={[styles.card, style]}
      onPress={() => toWxLiveRoom(room.outNo)}
    >
      {children}
    </Touchable>
  )
}

function LiveImage({
  data = {},
  width = 140,
  height = 105,
  badgesAtEdge,
  hideTime,
  hasRoundCorners = true,
}: RoomCardProps) {
  const badge = badgeOf(data)
  // `false` when hidden and empty when there is none; either way the strip isn't drawn.
  const date = !hideTime && dateLineOf(data)
  // The picture is requested by its width alone. With a height too, it would be fitted into both and come too small.
  const source = data.shareImg ? {uri: pictureUrl({src: data.shareImg, width})} : null
  return (
    <View style={[styles.cover, {width, height}, !badgesAtEdge && styles.inset, hasRoundCorners && styles.round]}>
      {!!data.id && <CommonImage source={source} resizeMode="cover" style={styles.picture} />}
      {badge && (
        <View style={[styles.badge, {backgroundColor: badge.colour}]}>
          <Icon type={badge.icon} size={16} color={themes.$white} />
          <Text style={styles.badgeText}>{t(badge.text)}</Text>
        </View>
      )}
      {!!date && (
        <View style={[styles.date, badgesAtEdge && styles.fullDate]}>
          <Text numberOfLines={1} style={styles.dateText}>
            {date}
          </Text>
        </View>
      )}
    </View>
  )
}

function LiveInfo({data = {}, contentShow = [], numberOfLines = 1, style}: RoomCardProps) {
  const [hasName, hasHost] = [contentShow.includes('showName'), contentShow.includes('showAnchorName')]
  // With neither text asked for, which is the default, the block's margin has to go too.
  if (!hasName && !hasHost) return null
  return (
    <View style={[styles.info, style]}>
      {hasName && (
        <Text numberOfLines={numberOfLines} style={styles.name}>
          {data.name}
        </Text>
      )}
      {hasHost && (
        <View style={styles.host}>
          <Icon type="podcast" size={15} color={themes.$colorTextSecondary} />
          <Text numberOfLines={1} style={styles.hostName}>
            {data.anchorName}
          </Text>
        </View>
      )}
    </View>
  )
}
