/*
 * Makes a new invoice title, or changes the one whose `id` the route gives. To change one, the
 * page first looks it up in the user's list and then opens the form filled in. Saving checks the
 * fields, sends them, tells the result and goes back. An edit reads the title once more just
 * before sending, so that changes made elsewhere meanwhile can be kept.
 */
import {useRef, useState} from 'react'
import isMatch from 'es-toolkit/compat/isMatch'
import {mapValues} from 'es-toolkit/object/mapValues'
import {getApiBasicInvoiceList, postApiBasicInvoiceSave} from '@/api/basic/invoice'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import type {RequestOptions} from '@/api/types'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {INVOICE_TYPE, TITLE_TYPE} from '@/constants/invoice'
import {useAnswer} from '@/hooks/use-answer'
import {useCreateOnce} from '@/hooks/use-create-once'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFields} from './fields'
import type {Values} from './fields'

/**
 * Adds this page's parameters to the shared route types, which is what gives `useRouteParams`
 * below its type.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    InvoiceCreate: {
      /** The title to change. Without it the form makes a new one. */
      id?: number | string
    }
  }
}

const getTitles = () => getApiBasicInvoiceList(undefined, meanwhile)

/**
 * Ids are compared as text, so '5' from a route finds 5 from the backend. Without a list or a
 * match the result is undefined.
 */
const findTitle = async (id: number | string, options?: RequestOptions) =>
  (await getApiBasicInvoiceList(undefined, options))?.find((title) => String(title.id) === String(id))

/** The form for an invoice title, which names the person or company that an invoice is made out to. */
export default function InvoicePage() {
  const {id = ''} = useRouteParams<'InvoiceCreate'>()
  // Without an `id` there is nothing to look up, and null is passed in place of the request.
  const answer = useAnswer(id ? findTitle : null, id, {once: true})
  return (
    <PageContainer title={t(id ? 'order.create.editInvoice' : 'order.create.createNewInvoice')}>
      {id ? (
        <Answered answer={answer} empty={<NoData kind="invoices" />}>
          {(title) => <InvoiceForm {...title} />}
        </Answered>
      ) : (
        <InvoiceForm />
      )}
    </PageContainer>
  )
}

/**
 * `id` is kept apart from the saved values, so it doesn't get into the form's initial values.
 */
function InvoiceForm({id, ...saved}: Partial<InvoiceTitle>) {
  const form = useRef<FormHandle<Values>>(null)
  // The type is state because the choice of fields depends on it. A new title has none yet and
  // starts as a person's.
  const [titleType, setTitleType] = useState<string>(
    saved.titleType === TITLE_TYPE.company ? TITLE_TYPE.company : TITLE_TYPE.person,
  )

  const createOnce = useCreateOnce<InvoiceTitle, Values>(getTitles, isMatch)
  // Each list names values that make sense only together: a tax number belongs to one company, an
  // account number to one bank.
  const addOwnChanges = useOwnChanges<Partial<Values>>(['company', 'taxpayerCode'], ['regBankName', 'regBankAccount'])
  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    // Without valid fields there are no values, and nothing is sent.
    if (!values) return
    // If the title turns out to be made already, its `id` is sent along, so that it is saved again
    // instead of twice. Only a new one is marked as not the default.
    const create = (made?: InvoiceTitle) =>
      postApiBasicInvoiceSave({...values, ...(made ? {id: made.id} : {isDefault: false})})
    // `typed` first sets each field to undefined and then puts the submitted values over that.
    // With the fields `company` and `regPhone` and only a company submitted, `regPhone` is present
    // as undefined, so a cleared field can be told from one that the form doesn't have.
    async function edit(known: number | string) {
      // The backend replaces the whole title, and what is empty here may have been filled in on another phone.
      const typed = {...mapValues(form.current!.getFieldsValue(), () => undefined), ...values}
      const found = await forSamePerson(findTitle(known, meanwhile))
      // A company's title has other fields than a person's. So if another phone has made one of the other, this form is
      // saved as it is.
      const newest = found?.titleType === saved.titleType ? found : undefined
      // `id` comes last, so nothing in the merged values can replace it.
      await postApiBasicInvoiceSave({...addOwnChanges(typed, {opened: saved, newest}), id: known})
    }
    // If this fails, the lines below don't run: no success is told, and the form stays open with
    // what was typed.
    await changing('invoiceTitles', () => (id ? edit(id) : createOnce(create, values)))
    Toast.info(t(id ? 'order.create.successfullyEdit' : 'order.create.successfullyCreate'))
    // The user may have left while the request ran. Going back then would close another page.
    if (await isStillShown()) NavigationService.goBack()
  })

  // In the initial values, `titleType` follows the saved ones, so the normalised type from the
  // state wins over what was stored.
  return (
    <>
      <Sections>
        <FormSection<Values>
          ref={form}
          initialValues={{...saved, titleType, invoiceType: INVOICE_TYPE.electronic}}
          fields={getFields(titleType, setTitleType)}
        />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('order.create.saveInvoiceTitle')}
        </BarButton>
      </BottomBar>
    </>
  )
}
