/*
 * Turns districts into rows sorted by initial and draws them as a list with one selected row.
 * `sortByPinyin` prepares the rows, and `DistrictList` shows them, scrolls to the selected one and
 * hands a pressed row back to its owner. Fixed row heights let it compute positions without
 * measuring.
 */
import {useEffect, useRef} from 'react'
import {FlatList, Pressable} from 'react-native'
import {groupBy} from 'es-toolkit/array/groupBy'
import {Button} from '@/kit/button'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import type {District} from './selection'
import {ROW_HEIGHT} from './style'
import type {styles as sheet} from './style'

export interface Row extends District {
  level: number
  /** The initial, on the first district that has it. On the others it is empty. */
  letter: string
}

/** Districts without a Latin initial are left out. */
export function sortByPinyin(districts: readonly District[]) {
  // A missing or empty `pinyin` falls into the group with the empty key, which the filter below
  // drops along with digits and other signs.
  const initials = groupBy(districts, ({pinyin}) => pinyin?.[0]?.toUpperCase() ?? '')
  // For wuhan, beijing and Baoding the groups are W and B. Sorted, they give beijing with B,
  // Baoding with an empty letter and wuhan with W. The rows are copies, so each call makes new
  // objects.
  return Object.entries(initials)
    .filter(([letter]) => /^[A-Z]$/.test(letter))
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flatMap(([letter, group]) => group.map((district, index) => ({...district, letter: index ? '' : letter})))
}

interface Props {
  rows: readonly Row[]
  selectId?: District['id']
  /**
   * Gets the row object itself. The picker compares it by identity to spot a double tap.
   */
  onPress: (row: Row) => void
  retry?: {text: string; onPress: () => void}
  paddingBottom?: number
  styles: typeof sheet
}

export function DistrictList({rows, selectId, onPress, retry, paddingBottom, styles}: Props) {
  const list = useRef<FlatList<Row>>(null)
  // Runs for new rows only, so that a choice within the same list doesn't move it. A selected row
  // at index 5 gives the offset 220. Without a selected row the index is -1, and the list goes
  // back to the top.
  useEffect(() => {
    const index = rows.findIndex(({id}) => id === selectId)
    list.current?.scrollToOffset({offset: Math.max(index, 0) * ROW_HEIGHT, animated: false})
  }, [rows])

  return (
    <FlatList
      ref={list}
      role="radiogroup"
      data={rows}
      extraData={selectId}
      keyExtractor={({id}) => String(id)}
      getItemLayout={(_, index) => ({length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index})}
      initialNumToRender={12}
      ListEmptyComponent={
        retry && (
          <Button onPress={retry.onPress} style={styles.retry}>
            {retry.text}
          </Button>
        )
      }
      style={styles.list}
      contentContainerStyle={{paddingBottom}}
      renderItem={({item}) => {
        const isSelected = item.id === selectId
        return (
          <Pressable
            role="radio"
            aria-checked={isSelected}
            aria-label={item.name}
            onPress={() => onPress(item)}
            style={({pressed}) => [styles.item, pressed && styles.pressed]}
          >
            <Text style={styles.letter}>{item.letter}</Text>
            <Text
              testID="address-picker-item"
              numberOfLines={1}
              style={[styles.itemText, isSelected && styles.itemActiveText]}
            >
              {item.name}
            </Text>
            {isSelected && <KitIcon name="tick" size="sm" color={styles.itemIcon.color as string} />}
          </Pressable>
        )
      }}
    />
  )
}
