/*
 * Draws the consent row of the login: a checkbox followed by links to two documents, the user
 * agreement and the privacy policy. The component holds no state; the caller owns `agree` and gets
 * each change through `setAgree`. The links sit beside the checkbox, not inside it, so opening a
 * document doesn't change the consent.
 */
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {useAppConfig} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {createStyle} from '@/utils/style'

interface Props {
  agree: boolean
  setAgree: (agree: boolean) => void
}

export function LoginConsent({agree, setAgree}: Props) {
  const {registrationId} = useAppConfig()
  const {privacyId} = useEnv()
  return (
    <View style={styles.row}>
      <Checkbox checked={agree} onChange={setAgree} style={styles.checkbox} styles={label}>
        {t('user.login.agree')}
      </Checkbox>
      <Document
        name={t('common.privacy.UserAgreementArticle')}
        onPress={() => navigateToArticle(registrationId, t('common.privacy.UserAgreement'))}
      />
      <Document
        name={t('common.privacy.privacyArticle')}
        onPress={() => navigateToArticle(privacyId, t('common.privacy.privacy'))}
      />
    </View>
  )
}

/**
 * A line of 20 and a padding of 8 above and below give a link on one line a press area 36 high.
 */
export const Document = ({name, onPress}: {name: string; onPress: () => void}) => (
  <Touchable role="link" style={styles.link} onPress={onPress}>
    <Text style={styles.linkText}>{name}</Text>
  </Touchable>
)

/**
 * The row's padding and the checkbox's negative margin must both use this value. They cancel out
 * for the checkbox, which so starts at the page margin, while a wrapped link starts 28 further in.
 */
const BOX_WIDTH = 28

const styles = createStyle({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    marginTop: 8,
    marginHorizontal: '$pageMargin',
    paddingLeft: BOX_WIDTH,
  },
  checkbox: {marginLeft: -BOX_WIDTH}, // The negative margin puts links that wrap below the text, not below the box.
  link: {paddingVertical: 8},
  linkText: {fontSize: 13, lineHeight: 20, color: '$primaryDeep'},
})
/**
 * The size and line height equal those of `linkText`, so that the label and the links read as one
 * sentence.
 */
const label = createStyle({checkedLabel: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'}})
