/*
 * Changes the phone number in two steps on one page: `OldNumber` proves the present number and
 * yields a token, which `NewNumber` needs for the change.
 */
import {useState} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {t} from '@/services/intl'
import {NewNumber} from './new-number'
import {OldNumber} from './old-number'

export default function UpdatePhone() {
  // Compared with `undefined`, not by truthiness, because `OldNumber` passes an empty string if
  // the answer has no token.
  const [verifyToken, setVerifyToken] = useState<string>()
  return (
    <PageContainer title={t('user.updatePhone.modifyPhone')}>
      <Sections>
        {verifyToken === undefined ? <OldNumber onProved={setVerifyToken} /> : <NewNumber verifyToken={verifyToken} />}
      </Sections>
    </PageContainer>
  )
}
