import {useMemo, useRef, useState} from 'react'
import {Keyboard, View} from 'react-native'
import type {LayoutRectangle, ScrollViewInstance} from 'react-native'
import {getShopList} from '@/api/item/shop'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {SideScroller} from '@/components/common/side-scroller'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {InnerPage} from '@/design/engine/inner-page'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

export interface Settings {
  /** The colour of the chosen tab. */
  fontColor: string
}

type Shops = Awaited<ReturnType<typeof getShopList>>['data']

/** The shops around the shopper as tabs. The home page of the chosen shop is shown below them. */
export default function ShopTab({designContext: {fontColor}, preview}: DesignWidgetProps<Settings>) {
  const {latitude: lat = null, longitude: lon = null} = useCommonData().changedPosition
  const isLocated = !!lat && !!lon
  const query = {location: {lat, lon}, page: {no: 1, size: 10}}
  const endpoint = isLocated ? getShopList : null
  const {data: answer, isError, error, refetch} = useAnswer(endpoint, query, {once: 'half-hourly'})

  // Each new place begins at its first shop. With an empty list, the last shop's page stays.
  const place = `${lat} ${lon}`
  const [shown, setShown] = useState<{answer?: typeof answer; place?: string; shopId?: number}>({})
  if (answer !== undefined && answer !== shown.answer) {
    const ids = answer?.data?.map(({id}) => id) ?? []
    const isStillThere = place === shown.place && ids.some((id) => id === shown.shopId)
    setShown({answer, place, shopId: isStillThere ? shown.shopId : (ids[0] ?? shown.shopId)})
  }
  const shops = shown.answer?.data ?? []
  // Without `shopInfo`, the shop's page would show the goods of the whole mall.
  const shopInfo = useMemo(() => ({id: shown.shopId}), [shown.shopId])

  if (shown.shopId === undefined) {
    if (!isLocated) return <NoPosition />
    if (isError) return <LoadFailed style={styles.nothing} error={error} onRetry={refetch} />
    if (answer === undefined) return <Skeleton fits kind="grid" style={styles.waiting} />
    return <NoData kind="shops" style={styles.nothing} />
  }
  return (
    <View>
      {shops.length > 0 && (
        <Tabs
          key={shops.map(({id}) => id).join()} // The key scrolls another list back to its start.
          shops={shops}
          chosenId={shown.shopId}
          colour={fontColor || themes.$colorTextSecondary}
          onChoose={(shopId) => setShown({...shown, shopId})}
        />
      )}
      <InnerPage path={`/shops/${shown.shopId}/index`} preview={preview} shopInfo={shopInfo} />
    </View>
  )
}

const NoPosition = () => (
  <NoData
    kind="addresses"
    text={t('design.shopTab.noPosition')}
    actions={[{text: t('design.shopTab.choosePosition'), onPress: () => NavigationService.navigate('PoiPicker')}]}
    style={styles.nothing}
  />
)

interface TabsProps {
  shops: Shops
  chosenId: number
  colour: string
  onChoose: (shopId: number) => void
}

function Tabs({shops, chosenId, colour, onChoose}: TabsProps) {
  const bar = useRef<ScrollViewInstance>(null)
  const places = useRef(new Map<number, LayoutRectangle>())
  // This is only the least width: branches differ at the end of their names, which must not be cut off.
  const minWidth = shops.length < 3 ? deviceWidth / shops.length : deviceWidth * 0.333

  function choose(id: number) {
    Keyboard.dismiss() // Otherwise the keyboard covers the page of the chosen shop.
    const place = places.current.get(id)
    if (place) bar.current?.scrollTo({x: Math.max(place.x - (deviceWidth - place.width) / 2, 0)})
    onChoose(id)
  }

  return (
    <SideScroller ref={bar} role="tablist" style={styles.bar}>
      {shops.map(({id, shopName}, index) => (
        <Touchable
          key={id}
          role="tab"
          aria-selected={id === chosenId}
          style={[styles.tab, !index && styles.firstTab, {minWidth}]}
          onLayout={({nativeEvent}) => places.current.set(id, nativeEvent.layout)}
          onPress={() => choose(id)}
        >
          <Text numberOfLines={1} style={[styles.name, id === chosenId && {color: colour}]}>
            {shopName}
          </Text>
          {id === chosenId && <View style={[styles.line, {backgroundColor: colour}]} />}
        </Touchable>
      ))}
    </SideScroller>
  )
}
