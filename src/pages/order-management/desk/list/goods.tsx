import {useState} from 'react'
import {View} from 'react-native'
import type {OmsOrder} from '@/api/order-management/orders'
import {goodsRuleChange} from '@/api/order-management/orders'
import {FormatFee} from '@/components/common/format-fee'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {linesOf} from './lines'
import type {GoodsLine} from './lines'
import {styles} from './style'

interface Props {
  order: OmsOrder
  orderType: OrderType
  tabType: string
}

/** What was ordered, or is claimed. It stays folded until somebody looks for it. */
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
        <View style={styles.goods}>
          {linesOf(order, orderType, tabType).map((line, index) => (
            <Line key={line.id} {...line} isFirst={!index} />
          ))}
        </View>
      )}
    </>
  )
}

function Line({id, image, name, codes, price, quantity, isFirst}: GoodsLine & {isFirst: boolean}) {
  const [adjust, isBusy] = useSendOnce(() => goodsRuleChange({id}))
  const ask = () =>
    showConfirmDialog(t('common.modal.tipTitle'), t('orderManagement.goods.ruleNotice'), adjust, {activeOk: true})
  return (
    <View style={[styles.line, !isFirst && styles.nextLine]}>
      <ProductImage src={image} size={48} style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        {codes.map((code) => (
          <Text key={code} style={styles.code}>
            {code}
          </Text>
        ))}
      </View>
      <View style={styles.amounts}>
        <FormatFee fee={price} padFloat />
        <Text style={styles.code}>x{quantity}</Text>
        <Button capsule size="small" loading={isBusy} textStyle={styles.buttonText} onPress={ask}>
          {t('orderManagement.goods.rule')}
        </Button>
      </View>
    </View>
  )
}
