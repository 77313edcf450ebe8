/*
 * Draws the choices as radio rows: "no invoice" first, then the titles once they have loaded. It
 * keeps no state, so the tick moves when the parent passes another `chosen`.
 */
import type {ComponentProps} from 'react'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {Radio} from '@/kit/radio'
import {t} from '@/services/intl'
import {TitleFacts} from './title-facts'

interface Props {
  titles: ComponentProps<typeof Answered<InvoiceTitle[]>>['answer']
  /**
   * Must be an element of the loaded list, since rows are compared with `===`; an equal copy would
   * leave every title unticked.
   */
  chosen: InvoiceTitle | undefined
  /** Gets no title for "no invoice". */
  onChoose: (title?: InvoiceTitle) => void
}

/**
 * "No invoice" is ticked only after loading, because until then a missing `chosen` may just mean
 * that the titles aren't there yet.
 */
export const Titles = ({titles, chosen, onChoose}: Props) => (
  <>
    <Radio.RadioItem position="left" checked={!!titles.data && !chosen} onChange={() => onChoose()}>
      {t('trade.preorder.table.noInvoiceLabel')}
    </Radio.RadioItem>
    <Answered answer={titles} empty={<NoData kind="invoices" />}>
      {(all) =>
        all.map((title) => (
          <Radio.RadioItem
            key={title.id}
            position="left"
            checked={title === chosen}
            listItemProps={{multipleLine: true}}
            onChange={() => onChoose(title)}
          >
            <TitleFacts title={title} mark={title.isDefault && t('user.invoice.defaultInvoice')} />
          </Radio.RadioItem>
        ))
      }
    </Answered>
  </>
)
