/*
 * Draws the row of sort columns and turns a press on a column or a menu entry into a `sort` call.
 * The chosen order isn't kept here: it comes from the search context as `args.sortType`, and the
 * highlights, arrows and menu tick are derived from it. Only whether the menu is open is local
 * state. Both the columns and the menu go through `change`, which adds the arguments they have in
 * common.
 */
import {useRef, useState} from 'react'
import {View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {TouchableProps} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useSearch} from '../context'
import type {SearchArgs} from '../context'
import {useSearchParams} from '../params'
import {ColumnsButton} from './columns-button'
import type {Columns} from './columns-button'
import {DropDown} from './drop-down'
import {styles} from './style'

/** These ways of sorting share one column, which opens a menu. */
const general = [
  {name: 'member.search.comprehensiveRanking', short: 'member.search.comprehensive', sortType: undefined},
  {name: 'member.search.newGoodsFirst', short: 'member.search.newGoods', sortType: 'NEW_ITEM_DESC'},
] as const

/**
 * Each press reverses the direction. `pair` holds the sort types for the arrow down and the arrow up, and `first` is
 * the index of the one that comes first.
 */
const toggles = [
  {name: 'member.search.sales', pair: ['SALE_QUANTITY_DESC', 'SALE_QUANTITY_ASC'], first: 0},
  {name: 'member.search.price', pair: ['PRICE_DESC', 'PRICE_ASC'], first: 1},
  {
    name: 'member.search.commission',
    pair: ['DISTRIBUTION_REWARD_ASC', 'DISTRIBUTION_REWARD_DESC'],
    first: 0,
    isForDistribution: true,
  },
] as const

interface Props extends Columns {
  /** Sent to the backend when the results are sorted. */
  currentIndex?: number | undefined
}

export function SortBar({currentIndex, ...columns}: Props) {
  const {args, sort, inShop, isDistribution, isInternal} = useSearch()
  const {sortType} = args
  const {optionalParams} = useSearchParams()
  const bar = useRef<ViewInstance>(null)
  const [isOpen, setOpen] = useState(false)

  // `changes` is spread last, so it wins over the values above it. The first menu entry passes
  // `sortType: undefined`, which reaches `sort` as a key without a value instead of being left
  // out.
  const change = (changes: Partial<SearchArgs>) =>
    sort({
      selectKey: inShop ? 'item' : '',
      optionalParams: optionalParams && JSON.stringify(optionalParams),
      currentIndex,
      ...changes,
    })
  // Without a sort type the first entry matches, as its own is undefined too. With 'PRICE_ASC' or
  // 'shop' nothing matches, so the column loses its highlight and its label falls back to the
  // first entry's short name.
  const chosen = general.find((order) => order.sortType === sortType)

  // `collapsable={false}` keeps a native view for the bar, which the menu has to measure to find
  // its own top edge.
  return (
    <View ref={bar} collapsable={false} style={styles.bar}>
      <Column isActive={!!chosen} aria-expanded={isOpen} onPress={() => setOpen(true)}>
        <Label isActive={!!chosen}>{t((chosen ?? general[0]).short)}</Label>
        <Icon type={isOpen ? 'up-fills' : 'down-fills'} size={8} color={colorOf(!!chosen)} />
      </Column>
      {toggles.map(({name, pair: [down, up], first, ...toggle}) => {
        // Only the commission entry carries the flag, so the other columns are shown to everyone.
        if ('isForDistribution' in toggle && !isDistribution) return null
        const isActive = sortType === down || sortType === up
        // Read out only while the column is active. For the others this value says nothing about
        // their own order.
        const direction = sortType?.endsWith('_ASC') ? 'member.search.lowFirst' : 'member.search.highFirst'
        // The first press takes the type at `first`, and later ones swap the pair. Price starts at
        // index 1 with 'PRICE_ASC', then goes to 'PRICE_DESC' and back. Sales starts at index 0
        // with 'SALE_QUANTITY_DESC'.
        const next = isActive ? (sortType === down ? up : down) : [down, up][first]
        return (
          <Column
            key={name}
            isActive={isActive}
            aria-label={isActive ? `${t(name)} ${t(direction)}` : t(name)}
            onPress={() => change({sortType: next})}
          >
            <Label isActive={isActive}>{t(name)}</Label>
            <View>
              <Icon type="up-fills" size={8} color={colorOf(sortType === up)} />
              <Icon type="down-fills" size={8} color={colorOf(sortType === down)} />
            </View>
          </Column>
        )
      })}
      {!inShop && !isDistribution && !isInternal && (
        <Column isActive={sortType === 'shop'} onPress={() => change({sortType: 'shop'})}>
          <Label isActive={sortType === 'shop'}>{t('member.search.shop')}</Label>
        </Column>
      )}
      <View style={styles.divider} />
      <ColumnsButton {...columns} isDistribution={isDistribution} />

      <DropDown
        visible={isOpen}
        label={t('member.search.comprehensiveRanking')}
        onClose={() => setOpen(false)}
        containerRef={bar}
      >
        {general.map((order) => (
          <Touchable
            key={order.name}
            role="radio"
            aria-checked={order === chosen}
            style={styles.order}
            onPress={() => {
              // Picking the order that is already chosen closes the menu and sorts again.
              setOpen(false)
              change({sortType: order.sortType})
            }}
          >
            <Label isActive={order === chosen}>{t(order.name)}</Label>
            {order === chosen && <Icon type="checkmark" size={16} color={themes.$primaryDeep} />}
          </Touchable>
        ))}
      </DropDown>
    </View>
  )
}

/**
 * `props` is spread last, so a caller can replace the pressed state or the style.
 */
const Column = ({isActive, ...props}: {isActive: boolean} & TouchableProps) => (
  <Touchable aria-pressed={isActive} style={styles.column} {...props} />
)

/**
 * An active icon has the color of its active label. An inactive one takes the placeholder color,
 * while its label keeps `$colorText`.
 */
const colorOf = (isActive: boolean) => (isActive ? themes.$primaryDeep : themes.$colorTextPlaceholder)

/**
 * The text stays on one line and its style lets it shrink, so a long translation is cut off
 * instead of pushing the other columns out.
 */
const Label = ({isActive, children}: {isActive: boolean; children: string}) => (
  <Text numberOfLines={1} style={[styles.label, isActive && styles.active]}>
    {children}
  </Text>
)
