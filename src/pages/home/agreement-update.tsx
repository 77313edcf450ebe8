import {useState} from 'react'
import {UpdatePrivacy} from '@/components/account/update-privacy'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShown} from '@/services/navigation'

/**
 * Asks the user to accept the latest agreements. Each return to Home asks again, with a new countdown, until they have
 * accepted.
 */
export function AgreementUpdate() {
  const {id, hasAgreeAgreement} = useCommonData().user
  return useIsScreenShown() && !!id && !hasAgreeAgreement && <Question key={id} />
}

function Question() {
  const [isVisible, setVisible] = useState(true)
  return <UpdatePrivacy visible={isVisible} onHide={() => setVisible(false)} />
}
