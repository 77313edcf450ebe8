import {Pressable} from 'react-native'
import {Text} from '@/kit/text'
import {oneClickLogin} from '@/platform/one-click-login'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** Closes the carrier's login page. The app's own login page below shows all other ways to sign in. */
export const OtherLoginCustomView = () => (
  <Pressable role="button" onPress={() => oneClickLogin.closePage()}>
    <Text style={styles.text}>{t('user.login.otherThirdLogin')}</Text>
  </Pressable>
)

const styles = createStyle({
  text: {fontSize: 12, lineHeight: 30, color: '$primaryDeep', textAlign: 'center'},
})
