/*
 * Shows one medicine with its diseases as chips, and a button for a sheet with all of them if some
 * don't fit. It keeps no choice itself: `chosen` comes from the parent, and both chips and sheet
 * hand back the whole new list through `onChoose`, not just the change.
 */
import {View} from 'react-native'
import type {Disease, DrugIndications} from '@/api/item/purchase'
import {Icon} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {OptionSheet} from '@/components/pharmacy/controls/option-sheet'
import {themes} from '@/constants/themes'
import {useSheet} from '@/hooks/use-sheet'
import {Chips} from '@/kit/chips'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {countFitting} from './fitting'
import {CHIPS_WIDTH, PICTURE, styles} from './style'

interface Props {
  medicine: DrugIndications
  chosen: readonly Disease[]
  onChoose: (diseases: readonly Disease[]) => void
}

/**
 * Compares codes, so a disease loaded anew still counts as chosen.
 */
const has = (diseases: readonly Disease[], {code}: Disease) => diseases.some((one) => one.code === code)

/**
 * Returns a new array and keeps the order: from [A, B], toggling A gives [B], and toggling C gives
 * [A, B, C].
 */
const toggle = (diseases: readonly Disease[], disease: Disease) =>
  has(diseases, disease) ? diseases.filter(({code}) => code !== disease.code) : [...diseases, disease]

/**
 * A medicine and the diseases that it treats, of which the buyer ticks their own. Diseases that don't fit into two rows
 * are in a sheet.
 */
export function Medicine({medicine: {shopSkuVO, indications}, chosen, onChoose}: Props) {
  // The sheet is mounted only while `key` is above 0, and a new `key` mounts it afresh.
  const {key, open, ...sheet} = useSheet()
  const name = shopSkuVO?.skuName ?? ''
  // Nameless diseases go before the counting, so chips, button and sheet agree on the same list.
  const diseases = indications?.filter((disease) => disease.name) ?? []
  // At a width of 200, names of five Chinese characters (85 each) would fit twice in each row, so
  // the first four would show.
  const shown = diseases.slice(
    0,
    countFitting(
      diseases.map((disease) => disease.name),
      CHIPS_WIDTH,
    ),
  )
  // The sheet answers with codes, which are turned back into diseases in the order given; a code
  // without a match is dropped.
  return (
    <View role="group" aria-label={name} style={styles.medicine}>
      <View style={styles.product}>
        <ProductImage src={shopSkuVO?.image} size={PICTURE} style={styles.picture} />
        <Text numberOfLines={2} style={styles.productName}>
          {name}
        </Text>
      </View>
      <View style={styles.diseases}>
        <View style={styles.chips}>
          {shown.map((disease) => {
            const isChosen = has(chosen, disease)
            return (
              <Chips
                key={disease.code}
                size="medium"
                selected={isChosen}
                style={[styles.chip, !isChosen && styles.offered]}
                textStyle={isChosen && styles.chosenText}
                onChange={() => onChoose(toggle(chosen, disease))}
              >
                {disease.name}
              </Chips>
            )
          })}
        </View>
        {shown.length < diseases.length && (
          <Touchable aria-label={t('consultation.moreDiseases', {name})} style={styles.moreReach} onPress={open}>
            <View style={styles.more}>
              <Icon type="add" size={16} color={themes.$primaryDeep} />
            </View>
          </Touchable>
        )}
      </View>
      {key > 0 && (
        <OptionSheet
          key={key}
          {...sheet}
          title={t('prescription.requirement.disease')}
          options={diseases.map((disease) => ({value: disease.code, label: disease.name}))}
          chosen={chosen.map(({code}) => code)}
          onChoose={(codes) => onChoose(codes.flatMap((code) => diseases.find((one) => one.code === code) ?? []))}
        />
      )}
    </View>
  )
}
