import {Text} from '@/kit/text'

interface Props {
  count: number
  isAll: boolean
  onCheckAll: (isChecked: boolean) => void
  onDelete: () => void
}

/** The foot of a list from which several rows can be deleted at once. */
export const SelectFooter = ({count}: Props) => <Text>{count}</Text>
