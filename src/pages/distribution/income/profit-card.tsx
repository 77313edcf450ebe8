/*
 * Draws one reward, with the order number and the amount on top and four captioned facts below.
 * ProfitCard turns the record's fields into finished texts, and Fact only translates the caption
 * and picks the colour. Because of memo, the card isn't drawn again while its parent passes the
 * same object, so a changed record has to come as a new object.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {ProfitRecord, SettleStatus} from '@/api/distribute/income'
import {Money} from '@/components/common/money'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {OrderCode} from '@/pages/distribution/shared/order-code'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

/**
 * The Record type demands a text for each SettleStatus, so a status added there fails the type
 * check until it has one here.
 */
const statuses: Record<SettleStatus, MessageId> = {
  TO_SETTLE: 'distribution.income.unsettled',
  SETTLE: 'distribution.income.settled',
}

export const ProfitCard = memo(function ProfitCard({profit}: {profit: ProfitRecord}) {
  const {tradeOrderCode: code, reward, tradeAmt, createdAt, updatedAt, settleStatus: status} = profit
  // Missing amounts are drawn as 0 and an empty settlement date as a dash. A missing status stays
  // undefined, and Fact then draws its caption with nothing under it.
  return (
    <Section>
      <View style={styles.head}>
        <OrderCode code={code} />
        <Money isGain amount={reward ?? 0} color={themes.$primaryDeep} style={styles.reward} />
      </View>
      <View style={styles.facts}>
        <Fact name="distribution.income.creatingDay" value={formatDate(createdAt)} />
        <Fact name="distribution.income.settlementDate" value={formatDate(updatedAt) || '-'} />
        <Fact name="distribution.income.orderAmount" value={formatPrice({price: tradeAmt ?? 0})} />
        <Fact
          name="distribution.income.status"
          value={status && statuses[status] && t(statuses[status])}
          isGreen={status === 'SETTLE'}
        />
      </View>
    </Section>
  )
})

interface FactProps {
  name: MessageId
  value: string | undefined
  isGreen?: boolean
}

const Fact = ({name, value, isGreen}: FactProps) => (
  <View style={styles.fact}>
    <Text style={styles.caption}>{t(name)}</Text>
    <Text style={[styles.value, isGreen && styles.green]}>{value}</Text>
  </View>
)
