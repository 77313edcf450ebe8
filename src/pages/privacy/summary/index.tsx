/*
 * Shows the privacy summary as a column of cards, in the order in which the keys stand in
 * `summary`. A card takes its title from the message `privacy.summary.` plus the key, its text
 * from `summary`, and a button to a longer document if `documents` has an entry for it. The link
 * to the whole policy stands below the cards.
 */
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {AboutDocument} from '../shared/about-document'
import {openCollected, openPolicy, openSdk} from '../shared/documents'
import {summary} from './content'
import {styles} from './style'

/**
 * A topic added to `summary` becomes a card by itself, but it needs a title message too.
 */
type Topic = keyof typeof summary

/**
 * Topics without an entry, such as `childInfo`, get no button. A key that `summary` lacks doesn't
 * compile.
 */
const documents: {[Name in Topic]?: {text: MessageId; open: () => void}} = {
  personalInfo: {text: 'user.document.collected', open: openCollected},
  shareInfo: {text: 'user.document.shared', open: () => NavigationService.navigate('ShareInfoDoc')},
  sdkInfo: {text: 'user.document.sdk', open: openSdk},
}

/**
 * The title and the button go through `t`, while the legal text is marked as Chinese whatever
 * language the app is in.
 */
function TopicCard({name}: {name: Topic}) {
  const content: (typeof summary)[Topic] = summary[name]
  const document = documents[name]
  return (
    <Section title={t(`privacy.summary.${name}`)}>
      {typeof content === 'string' ? (
        <Text lang="zh-CN" style={styles.text}>
          {content}
        </Text>
      ) : (
        content.map((item) => (
          <View key={item.title} style={styles.item}>
            <Text lang="zh-CN" style={styles.heading}>
              {item.title}
            </Text>
            <Text lang="zh-CN" style={styles.text}>
              {item.content}
            </Text>
          </View>
        ))
      )}
      {document && (
        <Button capsule type="secondary" style={styles.document} onPress={document.open}>
          {t(document.text)}
        </Button>
      )}
    </Section>
  )
}

export default function PolicyEx() {
  return (
    <PageContainer title={t('user.document.summary')}>
      <Sections>
        <AboutDocument text={t('privacy.summary.about')} />
        {(Object.keys(summary) as Topic[]).map((name) => (
          <TopicCard key={name} name={name} />
        ))}
      </Sections>
      <View style={styles.foot}>
        <Text style={styles.note}>{t('privacy.summary.inFull')}</Text>
        <Touchable role="link" style={styles.link} onPress={openPolicy}>
          <Text style={styles.linkText}>{t('common.privacy.privacyArticle')}</Text>
        </Touchable>
      </View>
    </PageContainer>
  )
}
