import {InfoRow} from '@/components/common/info-row'
import {useChoice} from '../use-choice'
import {deduction} from '../amounts'

interface Props {
  label: string
  hint?: string | false
  /** As the last answer has it. */
  isOn: boolean
  disabled?: boolean
  /** Ends when the next answer has come. */
  change: (isWanted: boolean) => Promise<void>
  /** In words; and the money. Without words there is no such row. */
  usage: string | false
  discount: Parameters<typeof deduction>[0]
}

/** Something that the buyer can pay part of the order with: whether they want that, and how much it takes off. */
export function SwitchedRows({label, hint, isOn, disabled, change, usage, discount}: Props) {
  const [value, onChange] = useChoice(isOn, change)
  return (
    <>
      <InfoRow label={label} hint={hint} toggle={{value, disabled, onChange}} />
      {usage && <InfoRow label={usage} value={deduction(discount)} />}
    </>
  )
}
