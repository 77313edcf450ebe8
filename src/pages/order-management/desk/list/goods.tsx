import {useState} from 'react'
import {View} from 'react-native'
import type {OmsOrder} from '@/api/order-management/orders'
import {goodsRuleChange} from '@/api/order-management/orders'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {GoodsLines} from '@/pages/order-management/shared/goods-lines'
import {linesOf} from '@/pages/order-management/shared/lines'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

interface Props {
  order: OmsOrder
  orderType: OrderType
  tabType: string
}

export function Goods({order, orderType, tabType}: Props) {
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
      {isOpen && (
        <GoodsLines lines={linesOf(order, orderType, tabType)} renderAction={(id) => <RuleChange id={id} />} />
      )}
    </>
  )
}

function RuleChange({id}: {id: number}) {
  const [adjust, isBusy] = useSendOnce(() => goodsRuleChange({id}))
  const ask = () =>
    showConfirmDialog(t('common.modal.tipTitle'), t('orderManagement.goods.ruleNotice'), adjust, {isOkFilled: true})
  return (
    <Button capsule size="small" loading={isBusy} textStyle={styles.buttonText} onPress={ask}>
      {t('orderManagement.goods.rule')}
    </Button>
  )
}
