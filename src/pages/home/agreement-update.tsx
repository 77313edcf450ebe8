import {useState} from 'react'
import {UpdatePrivacy} from '@/components/account/update-privacy'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShown} from '@/services/navigation'

/** Asks on each return, with the countdown at its beginning, until the user has agreed to the latest agreements. */
export function AgreementUpdate() {
  const {id, hasAgreeAgreement} = useCommonData().user
  return useIsScreenShown() && !!id && !hasAgreeAgreement && <Question key={id} />
}

function Question() {
  const [isVisible, setVisible] = useState(true)
  return <UpdatePrivacy visible={isVisible} onHide={() => setVisible(false)} />
}
