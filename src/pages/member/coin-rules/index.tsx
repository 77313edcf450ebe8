/*
 * Shows the rules for coins as a fixed list of questions, each with one or more paragraphs of
 * answer. The texts are kept as message ids in blocks and translated while the page renders, so a
 * change of content needs an entry there and no new markup.
 */
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * The first id of a block becomes the heading and the rest its paragraphs, in this order. Ids
 * serve as keys too: a question may head only one block, and an answer may appear once within a
 * block.
 */
const blocks: [question: MessageId, ...answer: MessageId[]][] = [
  ['user.member.coinRules.what', 'user.member.coinRules.whatAnswer'],
  ['user.member.coinRules.use', 'user.member.coinRules.useAnswer'],
  [
    'user.member.coinRules.get',
    'user.member.coinRules.whatAnswer',
    'user.member.coinRules.getByPoints',
    'user.member.coinRules.getByCampaign',
    'user.member.coinRules.getBySurvey',
  ],
  ['user.member.coinRules.expiry', 'user.member.coinRules.expiryAnswer'],
  [
    'user.member.coinRules.limits',
    'user.member.coinRules.limitsAnswer',
    'user.member.coinRules.limitsAbuse',
    'user.member.coinRules.limitsCash',
  ],
]

export default function CoinRules() {
  return (
    <PageContainer title={t('user.member.myCurrencyDes')}>
      <Sections>
        <Section style={styles.blocks}>
          {blocks.map(([question, ...answer]) => (
            <View key={question}>
              <Text role="heading" style={[styles.text, styles.question]}>
                {t(question)}
              </Text>
              {answer.map((id) => (
                <Text key={id} style={styles.text}>
                  {t(id)}
                </Text>
              ))}
            </View>
          ))}
        </Section>
      </Sections>
    </PageContainer>
  )
}
