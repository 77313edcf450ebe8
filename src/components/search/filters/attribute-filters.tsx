/*
 * Shows a chip for stock and a button for each attribute group, which opens a panel of values
 * below the bar. The chip filters at once. Ticks in a panel are kept in `pending` and reach
 * `filter` only when the person confirms, so closing the panel in another way drops them.
 */
import {useState} from 'react'
import type {RefObject} from 'react'
import {ScrollView} from 'react-native'
import type {ViewInstance} from 'react-native'
import {xor} from 'es-toolkit/array/xor'
import {FilterButtons} from '@/components/common/filter-buttons'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useSearch} from '../context'
import {DropDown} from '../sort-bar/drop-down'
import {FilterChip} from './filter-chip'
import {styles} from './style'

/** The filters for users who sell for a commission: "in stock", and a panel below the bar for each attribute. */
export function AttributeFilters({bar}: {bar: RefObject<ViewInstance | null>}) {
  const {args, aggregations, filter} = useSearch()
  const {inStock, attributes: applied = {}} = args
  // The name of the group whose panel is open, or `undefined` while the panel is closed.
  const [openGroup, setOpenGroup] = useState<string>()
  const [pending, setPending] = useState<string[]>([])
  const groups = aggregations.attributes ?? []
  const values = groups.find(({group}) => group === openGroup)?.nameAndCounts ?? []

  // Each press starts again from the applied values, which discards ticks that were never
  // confirmed. While a panel is open, a press on any group closes it: with 剂型 open, pressing 适用人群
  // doesn't switch to that group.
  const press = (group: string) => {
    setPending(applied[group] ?? [])
    setOpenGroup(openGroup ? undefined : group)
  }
  const apply = () => {
    // `filter` replaces the whole `attributes` record, so the other groups are copied in. If
    // nothing is ticked, the group stays with an empty list, which `isActive` counts as off.
    if (openGroup) filter({attributes: {...applied, [openGroup]: pending}})
    setOpenGroup(undefined)
  }

  return (
    <>
      <FilterChip isOn={!!inStock} onChange={(isOn) => filter({inStock: isOn || ''})}>
        {t('member.search.onlyLookHaveGoods')}
      </FilterChip>
      {groups.map(({group, nameAndCounts}) => {
        const isOpen = group === openGroup
        const isActive = !!applied[group]?.length
        return (
          <Touchable
            key={group}
            aria-expanded={isOpen}
            style={[styles.attribute, isActive && styles.activeAttribute]}
            onPress={() => press(group)}
          >
            <Text style={[styles.attributeText, isActive && styles.chosenText]}>{group}</Text>
            {!!nameAndCounts && (
              <Icon
                type={isOpen ? 'up-fills' : 'down-fills'}
                size={8}
                color={isActive ? themes.$primaryDeep : themes.$colorIconBase}
              />
            )}
          </Touchable>
        )
      })}
      <DropDown visible={!!openGroup} label={openGroup} onClose={() => setOpenGroup(undefined)} containerRef={bar}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.values}>
          {values.map(({name}) => {
            // The ticks come from `pending`, while the buttons in the bar are coloured by the
            // applied values. `xor` toggles a name: 胶囊 added to [片剂] gives both, and a second
            // press removes it again.
            const isChosen = pending.includes(name)
            return (
              <Touchable
                key={name}
                role="checkbox"
                aria-checked={isChosen}
                style={styles.value}
                onPress={() => setPending(xor(pending, [name]))}
              >
                <Text numberOfLines={1} style={[styles.valueText, isChosen && styles.chosenText]}>
                  {name}
                </Text>
                {isChosen && <Icon type="checkmark" size={14} color={themes.$primaryDeep} />}
              </Touchable>
            )
          })}
        </ScrollView>
        <FilterButtons onCancel={() => setPending([])} onSubmit={apply} />
      </DropDown>
    </>
  )
}
