/*
 * Draws two buttons of equal width side by side, one to reset and one to confirm. It keeps no
 * state: the parent holds the filters and acts on each press.
 */
import {View} from 'react-native'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/**
 * Both handlers are called without arguments, so the press event doesn't reach them.
 */
interface Props {
  onCancel: () => void
  onSubmit: () => void
}

const styles = createStyle({
  row: {flexDirection: 'row', gap: 12, padding: 12},
  button: {flex: 1, height: 44, paddingVertical: 0},
})

/** Ends a choice of filters: "reset" and "OK". */
export const BtnGroup = ({onCancel, onSubmit}: Props) => (
  <View style={styles.row}>
    <Button capsule size="large" style={styles.button} onPress={() => onCancel()}>
      {t('member.search.reset')}
    </Button>
    <Button capsule size="large" type="primary" style={styles.button} onPress={() => onSubmit()}>
      {t('member.search.confirm')}
    </Button>
  </View>
)
