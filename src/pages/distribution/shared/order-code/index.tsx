/*
 * Shows an order number that can be copied by a press, or nothing if there is no number.
 */
import {Copyable} from '@/components/common/copyable'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * `!!` turns an empty code into `false`; a bare empty string would be rendered outside a `Text`.
 */
export const OrderCode = ({code}: {code: string | null | undefined}) =>
  !!code && (
    <Copyable text={code} aria-label={`${t('trade.order.Replication')} ${code}`} style={styles.reach}>
      <Text style={styles.code}>{`${t('distribution.order.orderNumber')}: ${code}`}</Text>
      <Icon type="fuzhi" size={14} color={themes.$colorTextSecondary} />
    </Copyable>
  )
