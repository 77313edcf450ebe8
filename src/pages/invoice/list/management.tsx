/*
 * Lists the buyer's invoice titles as cards, on which a title can be edited, deleted or made the
 * default, with a button for a new one below. Editing and adding lead to `InvoiceCreate`. The
 * other two actions go through one `change` function, which sends the request and then loads the
 * list again, while a loading toast shows. The cards are thus drawn from the backend's answer and
 * aren't altered locally.
 */
import {View} from 'react-native'
import {deleteApiBasicInvoiceDeleteById, getApiBasicInvoiceList, postApiBasicInvoiceSave} from '@/api/basic/invoice'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {CardFoot} from '@/components/common/card-foot'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Rows} from '@/components/common/rows'
import {Section, Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {invoiceNameOf} from '@/utils/invoice-name'
import {findNewest} from './find-newest'
import {styles} from './style'
import {TitleFacts} from './title-facts'

/** The backend replaces the whole title. */
async function makeDefault(id: number | string) {
  // The title on the card may be out of date, and saving it would overwrite what another phone has
  // changed since. Hence only the id is taken from the card.
  const title = await findNewest(id)
  // A deleted title must not be saved again. `findNewest` has told the buyer by then.
  if (title) await postApiBasicInvoiceSave({...title, isDefault: true})
}

export function Management() {
  const titles = useAnswer(getApiBasicInvoiceList)
  // The list is loaded again even if `makeDefault` found the title deleted and sent nothing, so
  // its card disappears. If the request throws, the refetch is skipped.
  const [change, isChanging] = useSendOnce(async (send: () => Promise<unknown>) => {
    await send()
    await titles.refetch()
  })

  return (
    <PageContainer title={t('order.invoice.invoiceManagement')}>
      <Answered answer={titles} empty={<NoData kind="invoices" />}>
        {(rows) => (
          <Sections>
            <Rows rows={rows}>
              {(title) => (
                <Section flush>
                  <View style={styles.card}>
                    <TitleFacts title={title} />
                  </View>
                  <CardFoot
                    about={[invoiceNameOf(title), title.taxpayerCode].filter(Boolean).join('\n')}
                    text={t(title.isDefault ? 'user.invoice.defaultInvoice' : 'user.invoice.setDefaultInvoice')}
                    isDefault={title.isDefault}
                    onMakeDefault={() => {
                      // The control is also there on the default title, where a press has nothing
                      // to change.
                      if (!title.isDefault) void change(() => makeDefault(title.id))
                    }}
                    onEdit={() => NavigationService.navigate('InvoiceCreate', {id: title.id})}
                    onRemove={() => change(() => deleteApiBasicInvoiceDeleteById({id: title.id}))}
                  />
                </Section>
              )}
            </Rows>
          </Sections>
        )}
      </Answered>
      <BottomBar>
        <BarButton onPress={() => NavigationService.navigate('InvoiceCreate')}>
          {t('order.invoice.newInvoice')}
        </BarButton>
      </BottomBar>
      <Loading toast visible={isChanging} />
    </PageContainer>
  )
}
