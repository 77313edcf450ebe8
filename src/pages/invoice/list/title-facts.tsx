/*
 * Shows the name, kind and tax number of an invoice title, for the management cards, the choices
 * in the sheet and an invoice that was already issued.
 */
import {View} from 'react-native'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {TITLE_TYPE} from '@/constants/invoice'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {invoiceNameOf} from '@/utils/invoice-name'
import {styles} from './style'

interface Props {
  title: Partial<InvoiceTitle>
  /**
   * Accepts `false`, so that a caller can write `title.isDefault && label`.
   */
  mark?: string | false | undefined
}

export function TitleFacts({title, mark}: Props) {
  // A title without a type counts as a person's, so it gets no line for a tax number.
  const isCompany = !!title.titleType && title.titleType !== TITLE_TYPE.person
  return (
    <View style={styles.facts}>
      <View style={styles.heading}>
        <Text numberOfLines={2} style={styles.name}>
          {t('trade.order.ElectronicInvoice')}
          {'\u00A0'}
          {invoiceNameOf(title)}
        </Text>
        {!!mark && <Text style={styles.mark}>{mark}</Text>}
      </View>
      <Fact
        label={t('user.invoice.invoiceType')}
        value={t(isCompany ? 'user.invoice.company' : 'user.invoice.individual')}
      />
      {isCompany && <Fact label={t('user.invoice.taxpayerIdentificationCode')} value={title.taxpayerCode} />}
    </View>
  )
}

/**
 * The message needs a text for `value`; a company without a tax number shows its label with
 * nothing after it.
 */
const Fact = ({label, value = ''}: {label: string; value?: string | undefined}) => (
  <Text style={styles.fact}>{t('user.invoice.fact', {label, value})}</Text>
)
