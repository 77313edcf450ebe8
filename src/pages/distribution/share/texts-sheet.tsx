/*
 * Lets the distributor tick texts in a bottom sheet. Ticks are a draft in local state: confirming
 * hands them to `onChoose` and closes the sheet, while cancelling closes it without telling the
 * parent.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {xor} from 'es-toolkit/array/xor'
import type {ShareMaterial} from '@/api/distribute/sharing'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  texts: NonNullable<ShareMaterial['texts']>
  chosenIds: number[]
  onChoose: (ids: number[]) => void
  visible: boolean
  onClose: () => void
}

/**
 * `sheet` holds `visible` and `onClose`, which go on to `BottomSheet` unchanged.
 */
export function TextsSheet({texts, chosenIds, onChoose, ...sheet}: Props) {
  // `chosenIds` is read on mount only; a later change of the prop doesn't alter the ticks.
  const [ticked, setTicked] = useState(chosenIds)
  const confirm = () => {
    onChoose(ticked)
    sheet.onClose()
  }
  // `xor` toggles one id: with [3] ticked, a press on 1 gives [3, 1], and a press on 3 then gives
  // [1]. The ids thus stand in the order of ticking, not of the page.
  return (
    <BottomSheet
      {...sheet}
      title={t('distribution.share.chooseTexts')}
      style={styles.sheet}
      footerProps={{onPress: confirm, onCancel: sheet.onClose}}
    >
      {texts.length ? (
        <View style={styles.texts}>
          {texts.map(({id, text}) => (
            <Checkbox key={id} checked={ticked.includes(id)} onChange={() => setTicked(xor(ticked, [id]))}>
              <View style={styles.textBox}>
                <Text numberOfLines={4} style={styles.text}>
                  {text}
                </Text>
              </View>
            </Checkbox>
          ))}
        </View>
      ) : (
        <NoData size="small" />
      )}
    </BottomSheet>
  )
}
