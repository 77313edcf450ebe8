/*
 * Lets staff set the batch of one piece, by typing its number or by choosing from the loaded list.
 * The typed text lives here, while the chosen batch belongs to the card and so outlasts the sheet.
 * On submit, readLot decides between the two, and the sheet closes only if it returns a batch.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Lot, postApiGetLotNo} from '@/api/order-management/goods'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Radio} from '@/kit/radio'
import {Text, TextInput} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {readLot, TYPED} from './rules'
import {styles} from './style'

type Lots = Awaited<ReturnType<typeof postApiGetLotNo>>

interface Props {
  visible: boolean
  onClose: () => void
  lots: ComponentProps<typeof Answered<Lots>>['answer']
  /** The piece's current batch. */
  now: Partial<Lot> | undefined
  /**
   * The last batch chosen for this kind of goods, which may differ from `now`, the batch this
   * piece already has.
   */
  chosen: Lot | undefined
  onChoose: (lot: Lot) => void
  onSubmit: (lot: Lot) => void
}

/**
 * The answer may be a bare array or an object with the array in `data`. Null or a missing `data`
 * gives an empty list.
 */
const listOf = (lots: Lots) => (Array.isArray(lots) ? lots : lots?.data) ?? []

export function LotSheet({lots, now, chosen, onChoose, onSubmit, ...sheet}: Props) {
  // Only a batch that was typed before, known by the id TYPED, is put back into the field. One
  // from the list would otherwise turn into a typed one on submit.
  const [typed, type] = useState(now?.id === TYPED ? (now.lotId ?? '') : '')

  // Typed text takes precedence in readLot, so it has to be cleared or the choice would have no
  // effect.
  function choose(lot: Lot) {
    type('')
    onChoose(lot)
  }
  function submit() {
    const lot = readLot(typed, chosen)
    // A string is the id of a message and not a batch. The sheet stays open, so staff can correct
    // the number.
    if (typeof lot === 'string') return Toast.info(t(lot))
    onSubmit(lot)
    sheet.onClose()
  }
  return (
    <BottomSheet
      {...sheet}
      title={t('orderManagement.review.lotTitle')}
      footerProps={{btnText: t('trade.asApply.submit'), onPress: submit, onCancel: sheet.onClose}}
    >
      <TextInput
        placeholder={t('orderManagement.review.typeLot')}
        value={typed}
        onChangeText={type}
        autoCorrect={false}
        style={styles.typed}
      />
      <Answered answer={lots} size="small" isEmpty={(data) => !listOf(data).length} empty={null}>
        {(data) => (
          <View role="radiogroup" aria-label={t('orderManagement.review.lotTitle')}>
            {listOf(data).map((lot) => (
              <Radio.RadioItem
                key={lot.id}
                checked={!typed.trim() && lot.id === chosen?.id} // A typed number counts instead.
                onChange={() => choose(lot)}
              >
                <View style={styles.choice}>
                  <Text style={styles.text}>{t('orderManagement.review.lotNumber', {lot: lot.lotId})}</Text>
                  <Text style={styles.note}>{t('orderManagement.review.lotCount', {count: lot.lotCount ?? 0})}</Text>
                </View>
              </Radio.RadioItem>
            ))}
          </View>
        )}
      </Answered>
    </BottomSheet>
  )
}
