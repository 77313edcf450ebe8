/*
 * Lists the services, the price range, brands, categories and attributes, and sends each choice
 * straight to `search.filter`. The new `args` then come back as props and mark what is chosen.
 * Prices are the exception: their texts live in `typed` until a field loses the focus or the owner
 * calls `applyPrices` through the ref. That call has to come before the drawer closes.
 */
import {useImperativeHandle, useState} from 'react'
import type {Ref} from 'react'
import {ScrollView, View} from 'react-native'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {mapValues} from 'es-toolkit/object/mapValues'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {FilterButtons} from '@/components/common/filter-buttons'
import {Text, TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {withChosenOptions} from '../aggregations'
import type {Search} from '../context'
import {FilterChip} from './filter-chip'
import {OptionField} from './option-field'
import {inOrder, parsePrice} from './price'
import {offeredServices} from './services'
import {styles} from './style'

export interface DrawerHandle {
  /** Applies a price that is still being typed. Call this before the drawer closes. */
  applyPrices: () => void
}

interface Props {
  /** The drawer is drawn outside of the `SearchProvider`, where `useSearch` doesn't work. */
  search: Search
  /**
   * Confirming only calls this, so the owner has to apply the typed prices here.
   */
  onClose: () => void
  ref: Ref<DrawerHandle>
}

/**
 * Brings a filter's value into the form of a list: 5 becomes [5], a list stays as it is, and a
 * missing value or an empty text becomes []. The number 0 is kept as an id.
 */
const listOf = <Value,>(value: Value | Value[] | undefined | '') =>
  value === undefined || value === '' ? [] : [value].flat()

/** All filters. Each change applies at once, except for a price that is still being typed. */
export function FilterDrawer({search, onClose, ref}: Props) {
  const {args, isDistribution, filter} = search
  const {attributes: chosen = {}} = args
  const aggregations = withChosenOptions(search.aggregations)
  // Without services, the section is hidden, and `reset` leaves the service filters alone as well.
  const services = isDistribution ? [] : offeredServices(aggregations)
  // Groups without values are dropped. An attribute's values have no ids, so the name is also the
  // key.
  const groups = (aggregations.attributes ?? []).flatMap(({group, nameAndCounts}) =>
    nameAndCounts?.length ? {group, options: nameAndCounts.map(({name}) => ({key: name, name}))} : [],
  )

  // Prices are compared as texts, because the fields hold texts. A price of 0 becomes "0" and
  // isn't mistaken for a missing one.
  const applied = {lowPrc: String(args.lowPrc ?? ''), highPrc: String(args.highPrc ?? '')}
  const [typed, setTyped] = useState(applied)
  const prices = mapValues(typed, parsePrice)
  // Writes the parsed prices back into the fields, then filters only if they differ from the
  // applied ones. With 12 applied, typing "0012" corrects the field to "12" and sends nothing.
  const apply = (next: typeof prices) => {
    const texts = mapValues(next, String)
    setTyped(texts)
    if (!isEqual(texts, applied)) filter(next)
  }
  // The prices are put in order only here. On blur they stay as typed, because the other field may
  // not be filled in yet. There is no dependency list, so the handle always sees the texts of the
  // latest render.
  useImperativeHandle(ref, () => ({applyPrices: () => apply(inOrder(prices))}))

  const choose = (group: string, values: string[]) => {
    // A group without values is removed instead of being kept with an empty list.
    const {[group]: _, ...others} = chosen
    filter({attributes: values.length ? {...others, [group]: values} : others})
  }

  const reset = () => {
    const none = {lowPrc: '', highPrc: ''} as const
    // The fields don't follow `args` after the first render, so they have to be emptied
    // separately.
    setTyped(none)
    filter({
      ...none,
      brandIds: [],
      frontCategoryId: [],
      attributes: {},
      ...Object.fromEntries(services.map(({fieldName}) => [fieldName, ''])),
    })
  }

  const priceField = (name: keyof typeof typed, placeholder: string) => (
    <TextInput
      style={styles.price}
      aria-label={placeholder}
      placeholder={placeholder}
      keyboardType="number-pad"
      maxLength={7}
      value={typed[name]}
      onChangeText={(text) => setTyped({...typed, [name]: text})}
      onBlur={() => apply(prices)}
    />
  )

  const insets = useSafeAreaInsets()
  return (
    <View style={[styles.drawer, {paddingTop: insets.top, paddingBottom: insets.bottom}]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {services.length > 0 && (
          <View style={styles.field}>
            <Text style={styles.title}>{t('member.search.service')}</Text>
            <View style={styles.options}>
              {services.map(({fieldName, key, message}) => (
                <FilterChip
                  key={fieldName}
                  isOn={!!args[fieldName]}
                  style={styles.option}
                  onChange={(isOn) => filter({[fieldName]: isOn ? key : ''})}
                >
                  {t(message)}
                </FilterChip>
              ))}
            </View>
          </View>
        )}
        <View style={styles.field}>
          <Text style={styles.title}>{t('member.search.priceRange')}</Text>
          <View style={styles.prices}>
            {priceField('lowPrc', t('member.search.minPrice'))}
            <View style={styles.dash} />
            {priceField('highPrc', t('member.search.maxPrice'))}
          </View>
        </View>
        <OptionField
          title={t('member.search.brands')}
          options={aggregations.brands ?? []}
          value={listOf(args.brandIds)}
          onChange={(brandIds) => filter({brandIds})}
        />
        <OptionField
          isSingle
          title={t('member.search.categories')}
          options={aggregations.frontCategories ?? []}
          value={listOf(args.frontCategoryId)}
          onChange={(frontCategoryId) => filter({frontCategoryId})}
        />
        {groups.map(({group, options}) => (
          <OptionField
            key={group}
            title={group}
            options={options}
            value={listOf(chosen[group])}
            onChange={(values) => choose(group, values.map(String))}
          />
        ))}
      </ScrollView>
      <FilterButtons onCancel={reset} onSubmit={onClose} />
    </View>
  )
}
