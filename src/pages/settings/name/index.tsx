/*
 * Lets users change their nickname. The account's nickname flows into the form through `fillIn`,
 * and the typed one flows back through `save`, which checks the field, sends it, updates the
 * shared user and leaves the page, in this order. If the request fails, the later steps don't run,
 * so the page stays open with what was typed.
 */
import {useEffect, useRef} from 'react'
import {forSamePerson} from '@/api/changes'
import {updateUserInfo} from '@/api/user/account'
import {LoginField} from '@/components/account/login-field'
import {SubmitButton} from '@/components/account/submit-button'
import {matches} from '@/components/common/form-section/rules'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useReadAgain} from '@/hooks/use-read-again'
import {useSendOnce} from '@/hooks/use-send-once'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {useAccount} from '@/pages/settings/shared/use-account'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {countUse} from '@/services/usage-counter'

/**
 * Looks for one character that isn't a digit: "20260614" has none and is refused, "小满_2026"
 * passes.
 */
const NOT_ONLY_DIGITS = /\D/
/**
 * The anchors make the whole nickname count. Without them, one of 26 characters would pass because
 * 25 of them match.
 */
const NICKNAME = /^[\w\u4E00-\u9FA5]{1,25}$/

interface Values {
  nickname: string
}

export default function UpdateName() {
  const {nickname} = useAccount()
  useReadAgain(() => refresh('user'))
  const form = useRef<FormHandle<Values>>(null)
  useEffect(() => void form.current!.fillIn({nickname}), [nickname]) // The account may come after the page has opened.

  const [save, isBusy, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    // The field broke a rule, so nothing is sent.
    if (!values) return
    await forSamePerson(updateUserInfo(values))
    // Not awaited, so counting can't delay the way back.
    void countUse('nickname')
    // Lays the new nickname over the user as it is now, so the other fields stay.
    await refresh('user', (now) => ({...now, ...values}))
    // The user may have left in the meantime. Going back would then close some other page.
    if (await isStillShown()) NavigationService.goBack()
  })

  return (
    <PageContainer title={t('user.updateName.modifyNickname')}>
      <Sections>
        <Section flush>
          <FormBuilder ref={form} initialValues={{nickname}}>
            <LoginField<Values>
              isLast
              name="nickname"
              texts={{placeholder: 'user.updateName.nickname', required: 'user.updateName.nicknameShouldBeFilled'}}
              rules={[
                matches(NOT_ONLY_DIGITS, 'user.updateName.noPureNumbers'),
                matches(NICKNAME, 'user.updateName.consistLimited'),
              ]}
            />
          </FormBuilder>
        </Section>
        <SubmitButton loading={isBusy} onPress={save}>
          {t('common.action.confirm')}
        </SubmitButton>
      </Sections>
    </PageContainer>
  )
}
