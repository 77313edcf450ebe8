/*
 * Lets the buyer pick the variant wanted in exchange, in a bottom sheet. The variants are loaded
 * with the query from the props, and rowsOf turns them into rows of options. Presses go through
 * change into local state, and the parent hears of a choice only when the footer button runs
 * confirm.
 */
import {useState} from 'react'
import {groupBy} from 'es-toolkit/array/groupBy'
import {uniqBy} from 'es-toolkit/array/uniqBy'
import {View} from 'react-native'
import type {ShopSku} from '@/api/item/product'
import {postApiTradeReverseBuySelectItem} from '@/api/trade/after-sales'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {ItemInfo} from '@/components/product/sku-modal/item-info'
import {Skus} from '@/components/product/sku-modal/skus'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  query: Parameters<typeof postApiTradeReverseBuySelectItem>[0]
  picture: string | null | undefined
  chosenId: number | undefined
  onChoose: (sku: ShopSku) => void
}

/**
 * Gives one row for each attrKey, with each attrVal once. Variants with colour red, size S and
 * colour red, size M become a colour row with red and a size row with S and M.
 */
function rowsOf(skus: ShopSku[]) {
  const values = groupBy(
    skus.flatMap(({attributes}) => attributes ?? []),
    ({attrKey}) => attrKey,
  )
  return Object.entries(values).map(([attrKey, all]) => ({
    attrKey,
    attributes: uniqBy(all, ({attrVal}) => attrVal),
  }))
}

export default function ExchangeSheet({visible, onClose, query, picture, chosenId, onChoose}: Props) {
  const answer = useAnswer(postApiTradeReverseBuySelectItem, query, {once: true})
  const skus = answer.data?.shopSkuList ?? []
  const [pressed, setPressed] = useState<ShopSku>()
  const [isIncomplete, setIncomplete] = useState(false)
  // The last complete choice stays in sight while the buyer has only chosen some of the options.
  const shown = pressed ?? skus.find(({id}) => id === chosenId)
  // Undefined while the choice is incomplete, which disables the button and keeps confirm from
  // passing on the variant that is still in sight.
  const selected = isIncomplete ? undefined : shown

  function change(sku: ShopSku | undefined) {
    // No sku means that the options don't name a variant yet. The former one stays in pressed.
    setIncomplete(!sku)
    if (sku) setPressed(sku)
  }
  function confirm() {
    if (selected) onChoose(selected)
    onClose()
  }
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.itemDetail.sku.selectRule')}
      onClose={onClose}
      footerProps={{
        btnText: t('item.actionBar.exchangeGoods'),
        disabled: !selected?.attributes?.length,
        onPress: confirm,
      }}
    >
      <View style={styles.sheet}>
        <Answered answer={answer}>
          {() => (
            <>
              <ItemInfo dynamicData={shown ?? {}} image={picture} />
              <Skus skuAttributes={rowsOf(skus)} skuList={skus} selectedSku={selected} onChangeSku={change} />
            </>
          )}
        </Answered>
      </View>
    </BottomSheet>
  )
}
