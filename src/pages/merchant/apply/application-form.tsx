/*
 * Shows the form with which a merchant applies to the mall, and sends it. `valuesOf` turns the
 * stored application into the form's values, and `toRequest` turns them back into a request. The
 * agreements lie outside the form, in state of their own, and are checked after the fields. Just
 * before sending, the stored application is read again, because it may have changed since the page
 * was opened.
 */
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {getApiItemMerchantMerchantQueryCurrent, postApiItemMerchantMerchantApply} from '@/api/item/merchant'
import type {MerchantApplication} from '@/api/item/merchant'
import {Agreement} from '@/components/common/agreement'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSections} from '@/components/common/form-section'
import {Sections} from '@/components/common/section'
import {tellUnsent, useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo, errorModal} from '@/utils/dialogs'
import type {Conditions} from '../shared/conditions'
import {isClosed, toRequest, valuesOf} from './application'
import type {Values} from './application'
import {getCards} from './fields'
import {styles} from './style'

const getCurrent = () => getApiItemMerchantMerchantQueryCurrent(undefined, meanwhile)

interface Props {
  application: MerchantApplication | null
  conditions: Conditions
}

export function ApplicationForm({application, conditions}: Props) {
  const {agreements} = conditions
  const form = useRef<FormHandle<Values>>(null)
  // Worked out once, so a later `application` doesn't overwrite what the user has typed. Without
  // an application, the form starts empty.
  const [initialValues] = useState(() => valuesOf(application ?? {}))
  // The ids of the accepted agreements. None is accepted in advance, even when an earlier
  // application is corrected.
  const [agreed, setAgreed] = useState<number[]>([])
  // Shared with the fields through `getCards`. As a ref, it can change without drawing the form
  // again.
  const unstored = useRef(false)

  // The check asks the backend each time: it is true once the stored application is being audited
  // or has been accepted.
  const applyOnce = useSafeRetry(async () => isClosed(await getCurrent()))
  // The order matters: the user is asked to confirm only when the fields are valid and the
  // agreements accepted, and nothing is sent before that.
  const [submit, isSending, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    // Finds the first agreement that isn't accepted, to name it in the message. With the
    // agreements 1, 2 and 3 and only 1 accepted, that is 2. Without agreements nothing is found,
    // and the submit goes on.
    const refused = agreements.find(({id}) => !agreed.includes(id))
    if (refused) return errorModal(t('merchant.apply.agreementTitle', {title: refused.title ?? ''}), '')
    const isSure = await askYesNo(t('merchant.apply.confirmSubmitApply'), t('merchant.apply.confirmSubmitResult'), {
      isOkFilled: true,
      okText: t('common.modal.confirmBtn'),
    })
    if (!isSure) return
    await changing('merchantApplication', async () => {
      const former = await forSamePerson(getCurrent())
      await applyOnce(
        async () => {
          // Another phone has sent an application. Sending again would create a second one.
          if (isClosed(former)) return tellUnsent()
          // The ids come from `former`, which was just read, not from the `application` that
          // filled the form. An application that was stored in the meantime is thus corrected.
          await postApiItemMerchantMerchantApply(toRequest(values, former))
        },
        toRequest(values, null),
      )
    })
    // A user who has left the page in the meantime isn't pulled away from where they are.
    // `replace` keeps the sent form out of the way back.
    if (await isStillShown()) NavigationService.replace('MerchantAudit')
  })

  return (
    <>
      <Sections>
        <Text style={styles.welcome}>{t('merchant.apply.titleContentText')}</Text>
        <FormSections<Values> ref={form} cards={getCards(conditions, unstored)} initialValues={initialValues} />
        {agreements.length > 0 && (
          <View style={styles.agreements}>
            {agreements.map((article) => (
              <Agreement
                key={article.id}
                label={t('merchant.apply.HaveReadItAndFullyAgreeToAcceptIt')}
                article={article}
                isAgreed={agreed.includes(article.id)}
                onChange={(isAgreed) => {
                  // Taking the id out first keeps the list free of duplicates. From [5, 6],
                  // accepting 5 again gives [6, 5], and withdrawing it gives [6].
                  const others = agreed.filter((id) => id !== article.id)
                  setAgreed(isAgreed ? [...others, article.id] : others)
                }}
              />
            ))}
          </View>
        )}
      </Sections>
      <BottomBar>
        <BarButton loading={isSending} onPress={submit}>
          {t('merchant.apply.submit')}
        </BarButton>
      </BottomBar>
    </>
  )
}
