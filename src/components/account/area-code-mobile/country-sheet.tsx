/*
 * Lets people choose a country and its calling code from a list with an index of letters. The list
 * is fetched once, grouped into sections and kept in a store outside the component, so a second
 * form finds it there. A press hands the whole country to `onChoose`; the parent stores the choice
 * and closes the sheet.
 */
import {memo} from 'react'
import {createStore} from 'zustand/vanilla'
import {getApiUserWebMobileGetMobileprefixlist} from '@/api/user/mobile'
import type {CallingCode} from '@/api/user/mobile'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {IndexList} from '@/kit/index-list'
import {RadioIcon} from '@/kit/radio/radio'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {findSection, groupByLetter} from './sections'
import {styles} from './style'

interface Props {
  visible: boolean
  /** The `countryCode` of the chosen country. */
  chosen: string
  onChoose: (code: CallingCode) => void
  onClose: () => void
}

export function CountrySheet({visible, chosen, onChoose, onClose}: Props) {
  const answer = useAnswer(getSections, undefined, {once: true})
  // The rows are memoized, so they need a callback that stays the same. The parent passes a new
  // function at each drawing, which would redraw the whole long list.
  const choose = usePersistFn(onChoose)
  return (
    <BottomSheet
      title={t('user.updatePhone.selectCountryRegion')}
      useScrollView={false}
      style={styles.sheet}
      {...{visible, onClose}}
    >
      <Answered answer={answer}>
        {(sections) => (
          <IndexList
            anchor
            highlight
            sections={sections}
            defaultIndex={findSection(sections, chosen)}
            renderSectionHeader={() => null}
            renderItem={(country, index) => (
              <Row isFirst={!index} isChosen={country.countryCode === chosen} country={country} onChoose={choose} />
            )}
          />
        )}
      </Answered>
    </BottomSheet>
  )
}

/** All forms share this list, so it is loaded once. */
const known = createStore<ReturnType<typeof groupByLetter>>(() => [])

async function getSections() {
  // An empty list counts as not loaded, so the next call asks the backend again. The `true`
  // replaces the state; without it, zustand would merge the array into a plain object.
  if (!known.getState().length) known.setState(groupByLetter(await getApiUserWebMobileGetMobileprefixlist()), true)
  return known.getState()
}

interface RowProps {
  country: CallingCode
  /** The first country below a letter shows that letter. */
  isFirst: boolean
  isChosen: boolean
  onChoose: (country: CallingCode) => void
}

/**
 * The countries come from the store and remain the same objects. When the choice changes, only
 * rows whose `isChosen` changes have to be drawn again.
 */
const Row = memo(function Row({country, isFirst, isChosen, onChoose}: RowProps) {
  const {countryName, countryPinyin = '', phoneCode} = country
  return (
    <Touchable role="radio" aria-checked={isChosen} style={styles.row} onPress={() => onChoose(country)}>
      <RadioIcon isSelected={isChosen} iconSize={18} />
      <Text style={styles.letter}>{isFirst && countryPinyin.charAt(0).toUpperCase()}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {countryName === '台湾' ? '中国台湾' : countryName}
      </Text>
      <Text style={styles.rowCode}>+{phoneCode}</Text>
    </Touchable>
  )
})
