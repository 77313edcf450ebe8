import {Text} from '@/kit/text'

interface Props {
  name: string
  onPress: () => void
}

/** One right among others. */
export const RightTile = ({name}: Props) => <Text>{name}</Text>
