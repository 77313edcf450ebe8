import {useRef} from 'react'
import type {ComponentProps} from 'react'
import {PhoneProof} from '@/components/account/phone-proof'
import type {CheckedProof, PhoneProofHandle} from '@/components/account/phone-proof'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {SubmitButton} from '@/components/account/submit-button'
import {Section} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'

interface Props extends Omit<ComponentProps<typeof PhoneProof>, 'ref' | 'maySend'> {
  children: string
  onSubmit: (proof: CheckedProof) => Promise<unknown>
  /**
   * The fields that `onSubmit` needs; without this, all. Some pages need the picture's letters only to send the code.
   */
  needs?: Parameters<PhoneProofHandle['check']>[0]
}

/** `PhoneProof` with a button that submits it. */
export function ProofForm({children, onSubmit, needs, texts = accountTexts, ...fields}: Props) {
  const proof = useRef<PhoneProofHandle>(null)
  const [submit, isBusy] = useSendOnce(async () => {
    const checked = await proof.current!.check(needs)
    if (checked) await onSubmit(checked)
  })
  return (
    <>
      <Section flush>
        <PhoneProof ref={proof} texts={texts} {...fields} />
      </Section>
      <SubmitButton loading={isBusy} onPress={submit}>
        {children}
      </SubmitButton>
    </>
  )
}
