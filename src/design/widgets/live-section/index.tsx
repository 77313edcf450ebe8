/*
 * Shows live rooms under a section header, in one of several layouts. The rooms come from the
 * service data and the look from the operator's settings; the section turns both into plain props,
 * and Rooms picks the card and its size by the layout's name. Card widths are worked out from the
 * space between the widget's margins.
 */
import {View} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import type {LiveRoom} from '@/api/live'
import {SideScroller} from '@/components/common/side-scroller'
import {HorizontalItem, VerticalItem} from '@/components/live/room-card'
import type {RoomCardProps} from '@/components/live/room-card'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import {listOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {contentWidth} from '@/utils/scale'
import {GAP, styles} from './style'

export interface Settings extends Pick<
  HeaderSettings,
  'showTitle' | 'headerType' | 'sectionTitle' | 'titleText' | 'titleColor' | 'moreLink'
> {
  liveListType: 'oneInLine' | 'twoInLine' | 'liveDetail' | 'horizontalScroll' | 'hybridLine'
  contentShow: string[]
  /** "1" gives the covers round corners. */
  borderType: Numeric
  showHeaderIcon: boolean
  headerIcon: Picture
  moreText: string
  moreTextColor: string
}

export default function LiveSection({
  designContext: settings,
  serviceDatas,
  gotoPage,
}: DesignWidgetProps<Settings, {data?: LiveRoom[]}>) {
  const {showTitle, headerType, sectionTitle, titleText, titleColor} = settings
  // Until the data is an array only the header is drawn.
  const rooms = serviceDatas._DATA_?.data
  return (
    <View>
      <SectionHeader
        {...{showTitle, headerType, sectionTitle, titleText, titleColor, gotoPage}}
        showIcon={settings.showHeaderIcon}
        iconImage={settings.headerIcon}
        moreLink={settings.moreLink || '/live-list'}
        moreWords={settings.moreText || undefined}
        moreColor={settings.moreTextColor || 'black'}
      />
      {Array.isArray(rooms) && (
        <Rooms
          rooms={rooms}
          layout={settings.liveListType}
          space={contentWidth(settings.__styles)}
          contentShow={listOf(settings.contentShow)}
          hasRoundCorners={String(settings.borderType) === '1'}
        />
      )}
    </View>
  )
}

/**
 * `space` is the full width for a line of cards, before any gap is taken off.
 */
interface RoomsProps extends Pick<RoomCardProps, 'contentShow' | 'hasRoundCorners'> {
  rooms: LiveRoom[]
  layout?: Settings['liveListType']
  space: number
}

function Rooms({rooms, layout, space, ...look}: RoomsProps) {
  // The props of a layout are spread after the common look, so they win. The card type is a
  // parameter because one layout uses HorizontalItem instead of the default.
  const cards = (props: RoomCardProps, Card = VerticalItem) =>
    rooms.map((room) => <Card key={room.id} data={room} style={styles.card} {...look} {...props} />)

  // With a space of 351 and a gap of 10, two columns are 170.5 wide each. The side scroller
  // divides 331 by 2.5, which gives 132.4: the half card at the edge hints that there is more to
  // swipe to.
  switch (layout) {
    case 'oneInLine':
      return cards({width: space, height: 264})
    case 'liveDetail':
      return cards({numberOfLines: 2}, HorizontalItem)
    case 'horizontalScroll':
      return (
        <SideScroller contentContainerStyle={styles.strip}>
          {cards({width: (space - 2 * GAP) / 2.5, badgesAtEdge: true})}
        </SideScroller>
      )
    // Only the round corners are handed on, not contentShow, so these cards show no names. A group
    // from chunk is never empty, so its first room can serve as the key.
    case 'hybridLine':
      return chunk(rooms, 4).map((group) => (
        <HybridLine key={group[0].id} rooms={group} width={(space - GAP) / 4} hasRoundCorners={look.hasRoundCorners} />
      ))
    // Also catches a missing or unknown layout, which is shown as two columns.
    default:
      return <View style={styles.columns}>{cards({width: (space - GAP) / 2})}</View>
  }
}

/** One large cover with three small ones beside it, which have the given width. */
function HybridLine({rooms, width, hasRoundCorners}: {rooms: LiveRoom[]; width: number; hasRoundCorners?: boolean}) {
  // Common to the large and small covers.
  const look = {hasRoundCorners, badgesAtEdge: true, hideTime: true}
  // In a space of 351 the unit is 85.25 and the large cover 255.75. Three small covers of 59 make
  // 177, which leaves 18 of the 195 to part them. A last group may have fewer than four rooms, so
  // VerticalItem gets undefined for the empty places and has to accept that.
  return (
    <View style={styles.hybrid}>
      <VerticalItem data={rooms[0]} width={3 * width} height={195} {...look} />
      <View style={styles.smallOnes}>
        {[1, 2, 3].map((place) => (
          <VerticalItem key={place} data={rooms[place]} width={width} height={59} {...look} />
        ))}
      </View>
    </View>
  )
}
