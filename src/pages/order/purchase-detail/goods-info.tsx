/*
 * Shows the details of one purchased product in a dialog. The parent decides which line is shown
 * and when the dialog is open; nothing is loaded or stored here.
 */
import type {ConsumptionLine} from '@/api/trade/consumption'
import {InfoRow} from '@/components/common/info-row'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  line: ConsumptionLine | undefined
  visible: boolean
  onClose: () => void
}

/**
 * Keeps the first ten characters, enough for a day with a four-digit year, and does no conversion
 * between time zones. Null and undefined give undefined.
 */
const dayOf = (time?: string | null) => time?.slice(0, 10)

/**
 * The parent has no line until a product is first opened, and the empty default lets the closed
 * dialog render until then.
 */
export const GoodsInfo = ({line = {}, visible, onClose}: Props) => (
  <Modal visible={visible} title={t('trade.consumption.goodsInfoTitle')} style={styles.dialog} onClose={onClose}>
    <Text role="heading" style={styles.dialogTitle}>
      {t('trade.consumption.goodsInfoTitle')}
    </Text>
    <InfoRow label={t('trade.consumption.maker')} value={line.factoryName} />
    <InfoRow label={t('trade.consumption.goodsName')} value={line.goodsName} />
    <InfoRow label={t('trade.consumption.productionDate')} value={dayOf(line.productionDate)} />
    <InfoRow label={t('trade.consumption.validity')} value={dayOf(line.validProd)} />
    <InfoRow label={t('trade.consumption.specification')} value={line.spec} />
    <InfoRow label={t('trade.consumption.batch')} value={line.lotNo} />
    <InfoRow label={t('trade.consumption.approvalNumber')} value={line.approvedocNo} />
  </Modal>
)
