import {Avatar} from '@/components/common/avatar'
import {BottomBar} from '@/components/common/bottom-bar'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {SendButton} from './send-button'
import {styles} from './style'

interface Props {
  placeholder: string
  text?: string
  onPress: () => void
  onSend?: (() => void) | undefined
  isSending: boolean
}

/** Looks like a text field, and opens the sheet in which the user writes. */
export const CommentBar = ({placeholder, text, onPress, onSend, isSending}: Props) => (
  <BottomBar>
    <Avatar size={24} resizeMode="cover" src={useCommonData().user.avatar} />
    <Touchable style={styles.box} onPress={onPress}>
      <Text numberOfLines={1} style={text ? styles.text : styles.placeholder}>
        {text || placeholder}
      </Text>
    </Touchable>
    <SendButton isSending={isSending} onPress={onSend} />
  </BottomBar>
)
