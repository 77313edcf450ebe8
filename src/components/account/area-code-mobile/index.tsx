import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {AREA_STORAGE_KEY, DEFAULT_AREA_CODE_MOBILE} from '@/constants/phone-area'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {Text} from '@/kit/text'
import {storage} from '@/platform/storage'
import {t} from '@/services/intl'
import {isNumOrNumString} from '@/utils/number'
import {readStoredJson} from '@/utils/stored-json'
import {CountrySheet} from './country-sheet'
import {styles} from './style'

/** The phone stores this record, so its fields keep their names. */
interface Choice {
  /** The country's `countryCode`. */
  key: string
  /** The country's calling code, such as 86. */
  value: number | string
}

async function readChoice(): Promise<Choice> {
  const {key, value} = await readStoredJson<Partial<Choice>>(AREA_STORAGE_KEY, {})
  return key && isNumOrNumString(value) ? {key, value} : DEFAULT_AREA_CODE_MOBILE
}

interface Props {
  /** Called with the calling code that was chosen last time, and then with each new choice. */
  onCallingCode?: (phoneCode: number | string) => void
}

export function AreaCodeMobile({onCallingCode}: Props) {
  const [choice, setChoice] = useState<Choice>(DEFAULT_AREA_CODE_MOBILE)
  const [sheet, setSheet] = useState<'open' | 'closed'>()

  const take = usePersistFn((next: Choice) => {
    setChoice(next)
    onCallingCode?.(next.value)
  })
  useEffect(() => void readChoice().then(take), [take])

  function choose(next: Choice) {
    void storage.set(AREA_STORAGE_KEY, JSON.stringify(next))
    setSheet('closed')
    take(next)
  }

  const code = `+${choice.value}`
  return (
    <>
      <Touchable
        aria-label={`${t('user.updatePhone.selectCountryRegion')} ${code}`}
        style={styles.button}
        onPress={() => setSheet('open')}
      >
        <Text style={styles.code}>{code}</Text>
        <Icon type={sheet === 'open' ? 'up-fills' : 'down-fills'} size={12} style={styles.triangle} />
        <View style={styles.line} />
      </Touchable>
      {/* The sheet stays mounted after its first opening, so that its long list isn't built again. */}
      {sheet && (
        <CountrySheet
          visible={sheet === 'open'}
          chosen={choice.key}
          onClose={() => setSheet('closed')}
          onChoose={({countryCode, phoneCode}) => choose({key: countryCode, value: phoneCode})}
        />
      )}
    </>
  )
}
