/*
 * Shows the shops around a place as a paged list, with a map above it on request. A typed name,
 * chosen labels and a changed place all go through `search`, which drops the shop picked on the
 * map and reloads the list with the changed part of the query. A pick on the map goes into
 * `picked`, which reorders the rows and then scrolls the list to its top. The map itself gets the
 * rows in their loaded order.
 */
import {useEffect, useMemo, useRef, useState} from 'react'
import {View} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import {postApiItemSearchShop} from '@/api/item/shop'
import type {ShopQuery, ShopRecord} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {labelNames, useShopLabels} from '@/components/shop/labels'
import {shopsAround} from '@/components/shop/nearby'
import {StoreCard} from '@/components/shop/store-card'
import {themes} from '@/constants/themes'
import {SHOP_TYPE} from '@/constants/shop'
import {usePagination} from '@/hooks/use-pagination'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {PositionBar} from '../shared/position-bar'
import {LabelFilter} from './label-filter'
import {StoresMap} from './stores-map'
import {styles} from './style'
import type {NamedPlace} from './use-place'

/**
 * The flag comes after the spread, so no query can override it.
 */
const getStores = (query: ShopQuery) => postApiItemSearchShop({...query, ignoreMerchantId: true})

interface Props {
  place: NamedPlace
  /** The code of the label by which the stores are filtered at first. */
  firstLabel?: string
}

export function Stores({place, firstLabel}: Props) {
  const {latitude, longitude, name, isDefault} = place
  const labels = useShopLabels()
  const [isMap, setMap] = useState(false)
  const size = isMap ? 'small' : 'large'
  /** Each press on the map makes a new record, so the list also scrolls if it is the same store again. */
  const [picked, setPicked] = useState<{id: number}>()
  const view = useRef<FlashListRef<ShopRecord>>(null)

  // Without `firstLabel` the last spread adds nothing, so the first query has no `shopLabel` key
  // at all.
  const list = usePagination({
    getData: getStores,
    initArgs: {...shopsAround(place), type: SHOP_TYPE.o2o, ...(firstLabel && {shopLabel: [firstLabel]})},
  })
  // The pick is cleared along with the reload, so new results are shown in the order in which they
  // were loaded.
  function search(query: Partial<ShopQuery>) {
    setPicked(undefined)
    list.reload(query)
  }
  const [asked, setAsked] = useState({latitude, longitude})
  // Compares the coordinates, not the `place` object, which may be a new one on each render.
  // `asked` is set during rendering, so the condition is false in the next pass and one move
  // causes one search.
  if (latitude !== asked.latitude || longitude !== asked.longitude) {
    setAsked({latitude, longitude})
    search(shopsAround(place))
  }

  // The store that was pressed on the map is listed first, until the next search.
  const rows = useMemo(
    () => [...list.rows].sort((a, b) => Number(b.id === picked?.id) - Number(a.id === picked?.id)),
    [list.rows, picked],
  )
  // The list keeps the rows in sight in their place when their order changes, so it scrolls only after that.
  useEffect(() => {
    // By now the picked row is first: 1, 2, 3 with 3 picked becomes 3, 1, 2, since the sort is
    // stable and the other rows compare as equal. Clearing the pick doesn't scroll.
    if (picked) view.current?.scrollToOffset({offset: 0, animated: true})
  }, [picked])

  // The filter shows the labels in the list's own query, so there is no second copy of the choice
  // to keep in step.
  return (
    <>
      <View style={styles.top}>
        <SearchField
          placeholder={t('item.store.namePlaceholder')}
          wrapperStyle={styles.search}
          onSearch={(text) => search({name: text})}
        />
        <Touchable style={styles.mode} onPress={() => setMap(!isMap)}>
          <Icon type={isMap ? 'icon-store-list' : 'icon-map'} size={18} color={themes.$colorText} />
          <Text style={styles.modeText}>{t(isMap ? 'item.store.listMode' : 'item.store.mapMode')}</Text>
        </Touchable>
      </View>
      <PositionBar
        name={name}
        action={t('address.poiPicker.switch')}
        onPress={() => NavigationService.navigate('SwitchLocation', {now: {latitude, longitude, name, isDefault}})}
      />
      <LabelFilter labels={labels} chosen={list.args.shopLabel ?? []} onChoose={(shopLabel) => search({shopLabel})} />
      {isMap && <StoresMap place={place} stores={list.rows} onPick={(id) => setPicked({id})} />}
      <PagedList
        ref={view}
        list={{...list, rows}}
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <View style={styles.card}>
            <StoreCard {...item} shopLabel={labelNames(item.shopLabel, labels.data)} currentLocation={place} />
          </View>
        )}
        size={size}
        empty={<NoData kind="shops" size={size} />}
        skeleton={<Skeleton kind="cards" />}
      />
    </>
  )
}
