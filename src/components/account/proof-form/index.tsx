import {useRef} from 'react'
import type {ComponentProps} from 'react'
import {PhoneProof} from '@/components/account/phone-proof'
import type {CheckedProof, PhoneProofHandle} from '@/components/account/phone-proof'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {SubmitButton} from '@/components/account/submit-button'
import {Section} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'

interface Props extends Omit<ComponentProps<typeof PhoneProof>, 'ref' | 'maySend'> {
  /** On the button. */
  children: string
  /** Gets what was filled in, once all of it is as it should be. */
  onSubmit: (proof: CheckedProof) => Promise<unknown>
  /** The fields that this takes: all, unless the picture's letters only serve to get the code. */
  needs?: Parameters<PhoneProofHandle['check']>[0]
}

/** Proves that a number is the person's own, and then does what needed the proof. */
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
