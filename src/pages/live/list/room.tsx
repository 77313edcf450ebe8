/*
 * Draws one live room as a card, with its goods below in the single-column layout, and the grey
 * placeholder for the time of loading.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {LiveRoom} from '@/api/live'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {VerticalItem} from '@/components/live/room-card'
import {ItemList} from '@/components/product/item-list'
import {COVER_HEIGHT, ONE_WIDE, styles, TWO_WIDE} from './style'

/**
 * Allows undefined, so that a room without a status can be looked up and shows no goods.
 */
const STATUSES_WITH_GOODS: (string | undefined)[] = ['LIVE', 'LIVING', 'WAITING']

const lines = ['showName', 'showAnchorName']
/**
 * Kept outside the component, so each render passes the same object.
 */
const goodsOptions = {itemListType: 'threeInLine', showName: true, showLowPrice: true, showHighPrice: true}

/**
 * Memoized: a room is drawn again only if its object or the layout changes.
 */
export const Room = memo(function Room({room, isSingle}: {room: LiveRoom; isSingle: boolean}) {
  const {status, shopItemLiveVoList: goods} = room
  return (
    <View style={styles.room}>
      <VerticalItem data={room} width={isSingle ? ONE_WIDE : TWO_WIDE} height={COVER_HEIGHT} contentShow={lines} />
      {isSingle && !!goods?.length && STATUSES_WITH_GOODS.includes(status) && (
        <ItemList
          data={goods}
          options={goodsOptions}
          isNoShowAddCart
          dataFrom="live"
          contentContainerStyle={styles.goods}
        />
      )}
    </View>
  )
})

/**
 * Three placeholders with the cover height of the real cards.
 */
export const RoomSkeleton = () => (
  <Skeleton>
    {[1, 2, 3].map((place) => (
      <View key={place} style={[styles.room, styles.grey]}>
        <SkeletonBlock height={COVER_HEIGHT} />
        <SkeletonBlock width="60%" style={styles.line} />
        <SkeletonBlock width="30%" style={styles.line} />
      </View>
    ))}
  </Skeleton>
)
