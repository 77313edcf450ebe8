/*
 * Offers the two answers as radio buttons. No state is kept here: the caller passes the current
 * choice and hears of a new one through `onChoose`. So if the caller takes a choice back, the old
 * one is shown as checked again.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  isUsed: boolean
  onChoose: (isUsed: boolean) => void
}

const choices = [
  {value: true, text: 'trade.insurance.useAccount'},
  {value: false, text: 'trade.insurance.keepAccount'},
] as const

/** Whether the buyer's savings at the insurance pay too. */
export const AccountChoice = ({isUsed, onChoose}: Props) => (
  <Section title={t('trade.insurance.accountChoice')}>
    <View role="radiogroup" aria-label={t('trade.insurance.accountChoice')} style={styles.choices}>
      {choices.map(({value, text}) => {
        // A press on the option that is already chosen is swallowed below, so `onChoose` reports
        // only changes and causes no needless request.
        const isChosen = value === isUsed
        return (
          <Touchable
            key={text}
            role="radio"
            aria-checked={isChosen}
            style={[styles.choice, isChosen && styles.chosen]}
            onPress={() => isChosen || onChoose(value)}
          >
            <Text style={[styles.choiceText, isChosen && styles.chosenText]}>{t(text)}</Text>
          </Touchable>
        )
      })}
    </View>
  </Section>
)
