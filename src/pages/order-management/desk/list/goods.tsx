/*
 * Folds the goods of a record in and out, and offers a button beside each line that asks for a
 * rule change. The button opens a dialog, and only its confirmation sends the request, through
 * `sendAbout` with the record it concerns.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {goodsRuleChange} from '@/api/order-management/orders'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {GoodsLines} from '@/pages/order-management/shared/goods-lines'
import {linesOf} from '@/pages/order-management/shared/lines'
import type {GoodsLine} from '@/pages/order-management/shared/lines'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskAfterSale, DeskOrder, DeskParcel} from '@/pages/order-management/shared/search-desk'
import {sendAbout} from '@/pages/order-management/shared/tell-staff'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

/**
 * Paper records are left out of the type, so the card has to check the kind before it uses
 * `Goods`.
 */
interface Props {
  order: DeskOrder | DeskParcel | DeskAfterSale
}

export function Goods({order}: Props) {
  // Each card starts folded. `GoodsLines` is mounted only while open, so `linesOf` doesn't run for
  // folded cards.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <View style={styles.goodsHead}>
        <Text style={styles.goodsTitle}>{t('trade.afterSales.merchandiseNews')}</Text>
        <Touchable aria-expanded={isOpen} style={styles.fold} onPress={() => setOpen(!isOpen)}>
          <Text style={[styles.foldText, isOpen && styles.quiet]}>
            {t(isOpen ? 'orderManagement.goods.fold' : 'orderManagement.goods.unfold')}
          </Text>
        </Touchable>
      </View>
      {isOpen && <GoodsLines lines={linesOf(order)} renderAction={(line) => <RuleChange {...{order, line}} />} />}
    </>
  )
}

function RuleChange({order, line}: Props & {line: GoodsLine}) {
  // Sends the id of the line, not of the order. `isBusy` drives the button's loading state while
  // the request runs.
  const [adjust, isBusy] = useSendOnce(() => sendAbout(order, () => goodsRuleChange({id: line.id})))
  // The dialog names the record with just this one line, so staff can tell which product they are
  // about to change.
  const ask = () =>
    showConfirmDialog(t('common.modal.tipTitle'), t('orderManagement.goods.ruleNotice'), adjust, {
      about: recordNameOf(order, [line]),
      isOkFilled: true,
    })
  return (
    <Button capsule size="small" loading={isBusy} textStyle={styles.buttonText} onPress={ask}>
      {t('orderManagement.goods.rule')}
    </Button>
  )
}
