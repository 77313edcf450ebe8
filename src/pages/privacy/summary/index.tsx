import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {MALL_NAME} from '@/constants/names'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {COLLECTED, openCollected, openPolicy, openSdk, SDK, SHARED} from '../shared/documents'
import {summary} from './content'
import {styles} from './style'

type Topic = keyof typeof summary

const documents: {[Name in Topic]?: {text: string; open: () => void}} = {
  personalInfo: {text: COLLECTED, open: openCollected},
  shareInfo: {text: SHARED, open: () => NavigationService.navigate('ShareInfoDoc')},
  sdkInfo: {text: SDK, open: openSdk},
}

function TopicCard({name}: {name: Topic}) {
  const {title, content} = summary[name]
  const document = documents[name]
  return (
    <Section title={title}>
      {typeof content === 'string' ? (
        <Text style={styles.text}>{content}</Text>
      ) : (
        content.map((item) => (
          <View key={item.title} style={styles.item}>
            <Text style={styles.heading}>{item.title}</Text>
            <Text style={styles.text}>{item.content}</Text>
          </View>
        ))
      )}
      {document && (
        <Button capsule type="secondary" style={styles.document} onPress={document.open}>
          {document.text}
        </Button>
      )}
    </Section>
  )
}

/** The privacy policy in short. */
export default function PolicyEx() {
  return (
    <PageContainer title="隐私协议摘要">
      <Sections>
        {(Object.keys(summary) as Topic[]).map((name) => (
          <TopicCard key={name} name={name} />
        ))}
      </Sections>
      <View style={styles.foot}>
        <Text style={styles.note}>注：详细版本，请查看{MALL_NAME}</Text>
        <Touchable role="link" style={styles.link} onPress={openPolicy}>
          <Text style={styles.linkText}>{t('user.common.privacy.privacy')}</Text>
        </Touchable>
      </View>
    </PageContainer>
  )
}
