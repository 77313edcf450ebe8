import {InfoRow} from '@/components/common/info-row'
import {useChoice} from '../use-choice'
import {deduction} from '../amounts'

interface Props {
  label: string
  hint?: string | false
  /** The state in the backend's last answer. */
  isOn: boolean
  disabled?: boolean
  /** The promise must end when the next answer has come. */
  change: (isWanted: boolean) => Promise<void>
  /** The text of the second row, which shows the discount. With `false` there is no such row. */
  usage: string | false
  discount: Parameters<typeof deduction>[0]
}

/** A switch for something that pays part of the order, such as points, and the amount that it takes off. */
export function SwitchedRows({label, hint, isOn, disabled, change, usage, discount}: Props) {
  const [value, onChange] = useChoice(isOn, change)
  return (
    <>
      <InfoRow label={label} hint={hint} toggle={{value, disabled, onChange}} />
      {usage && <InfoRow label={usage} value={deduction(discount)} />}
    </>
  )
}
