/*
 * Draws a row of four short labels, the last of which links to the article about the platform's
 * licences. The article's id comes from the app's settings, so a press first waits until the app
 * has started.
 */
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useStillShown} from '@/hooks/use-still-shown'
import {icons} from '@/images/home'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {getCommonData, untilStarted} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {styles} from './style'

/**
 * `name` picks both the icon and the text, so a new one needs an entry in each. White replaces the
 * icon's own colour.
 */
const Label = ({name}: {name: 'genuine' | 'pharmacist' | 'discreet' | 'licence'}) => (
  <View style={styles.label}>
    <Vector viewBox="0 0 1024 1024" paths={[{...icons[name][0], fill: themes.$white}]} style={styles.labelMark} />
    <Text style={styles.labelText}>{t(`home.label.${name}`)}</Text>
  </View>
)

export function Qualifications() {
  const isStillShown = useStillShown()
  async function openLicences() {
    await untilStarted()
    const {platformQualification} = getCommonData().appConfig
    // Without an article the press does nothing. The second check comes after the waiting, so that
    // a shopper who has moved on isn't pulled to the article.
    if (!platformQualification || !(await isStillShown())) return
    navigateToArticle(platformQualification, t('platform.qualification.title'))
  }
  return (
    <View style={styles.labels}>
      <Label name="genuine" />
      <Label name="pharmacist" />
      <Label name="discreet" />
      <Touchable role="link" style={styles.licences} onPress={openLicences}>
        <Label name="licence" />
        <KitIcon name="right" size={9} color={themes.$white} />
      </Touchable>
    </View>
  )
}
