import {useRef} from 'react'
import {changing, meanwhile} from '@/api/changes'
import {
  getApiDistributeWithdrawAddressList,
  postApiDistributeWithdrawAddressCreate,
  putApiDistributeWithdrawAddressUpdate,
} from '@/api/distribute/withdraw'
import type {PayoutMethod} from '@/api/distribute/withdraw'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useCreateOnce} from '@/hooks/use-create-once'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFields} from './fields'
import type {Values} from './fields'

const getMethods = () => getApiDistributeWithdrawAddressList(undefined, meanwhile)
/** The list of methods holds no identity numbers, so only the names are compared. */
const isSame = ({receiverInfo}: PayoutMethod, {holderName}: Values) => receiverInfo?.holderName === holderName

/**
 * The form for a payout together with the salary. The identity number is sent to the backend and stored nowhere in the
 * app.
 */
export default function PayoutForm() {
  const form = useRef<FormHandle<Values>>(null)
  const createOnce = useCreateOnce(getMethods, isSame)
  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    const send = (made?: PayoutMethod) =>
      made
        ? putApiDistributeWithdrawAddressUpdate({...values, id: made.id})
        : postApiDistributeWithdrawAddressCreate(values)
    await changing('payoutMethods', () => createOnce(send, values))
    Toast.info(t('distribution.withdraw.saved'))
    if (!(await isStillShown(DOUBLE_TAP_MS))) return // The second tap of a double tap would press a button of the list.
    // Leads to the list of payout methods, also after a link that has opened this form alone.
    NavigationService.goBack()
    NavigationService.navigate('DistributionWithdrawTypeList')
  })

  return (
    <PageContainer title={t('distribution.withdraw.newMethod')}>
      <Sections>
        <FormSection<Values> ref={form} fields={getFields()} />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('trade.address.save')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
