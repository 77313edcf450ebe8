/*
 * Shows a titled group of options as chips that the shopper switches on and off. The parent owns
 * the choice: the chosen options are derived from `value` at each render, and a press hands the
 * complete new list of keys to `onChange`. The only state kept here is whether a long list is
 * open.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {FilterChip} from './filter-chip'
import {styles} from './style'

const MAX_COLLAPSED = 6

type Key = string | number

interface Props {
  title: string
  options: readonly {key: Key; name: string}[]
  /** The keys of the chosen options. In a link they are texts. */
  value: readonly Key[]
  isSingle?: boolean
  onChange: (value: Key[]) => void
}

export function OptionField({title, options, value, isSingle, onChange}: Props) {
  const [isOpen, setOpen] = useState(false)
  if (!options.length) return null
  // Comparing as texts lets '12' from a link match an option whose key is the number 12.
  const isChosen = ({key}: {key: Key}) => value.some((one) => String(one) === String(key))
  const chosen = options.filter(isChosen)
  // These keys have the options' own types, so `toggle` can compare them with `!==`. A key in
  // `value` without an option is dropped at the next change: with options 5 and 6 and the value
  // ['5', '9'], switching 6 on sends [5, 6].
  const keys = chosen.map(({key}) => key)
  const toggle = (key: Key, isOn: boolean) => {
    if (!isOn) return onChange(keys.filter((one) => one !== key))
    onChange(isSingle ? [key] : [...keys, key])
  }

  // With seven options, the closed list shows six. If the seventh is chosen, its name still
  // appears in the head.
  const isLong = options.length > MAX_COLLAPSED
  const shown = isOpen ? options : options.slice(0, MAX_COLLAPSED)
  const head = (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.chosen}>
        {chosen.map(({name}) => name).join(t('common.separator'))}
      </Text>
      {isLong && <Icon type={isOpen ? 'up' : 'down'} size={14} color={themes.$colorIconBase} />}
    </>
  )
  return (
    <View style={styles.field}>
      {isLong ? (
        <Touchable style={[styles.head, styles.reach]} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          {head}
        </Touchable>
      ) : (
        <View style={styles.head}>{head}</View>
      )}
      <View style={styles.options}>
        {shown.map((option) => (
          <FilterChip
            key={option.key}
            isOn={isChosen(option)}
            style={styles.option}
            onChange={(isOn) => toggle(option.key, isOn)}
          >
            {option.name}
          </FilterChip>
        ))}
      </View>
    </View>
  )
}
