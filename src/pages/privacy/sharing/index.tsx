/*
 * Shows with whom personal data are shared, as one table of partners and one of SDKs. The rows
 * come from `content.ts` and stay Chinese, marked with `lang` so that they are treated as such in
 * other languages, while titles go through `t`. The cell whose text equals `SDK_DOCUMENT` is drawn
 * as a link to the full document.
 */
import {View} from 'react-native'
import {LegalFooter} from '@/components/common/legal-footer'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {LEGAL_LINES} from '@/constants/settings'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {AboutDocument} from '../shared/about-document'
import {openSdk} from '../shared/documents'
import {LEAD, MERCHANTS, partners, SDK_DOCUMENT, sdks} from './content'
import {styles} from './style'

interface Props {
  title: string
  /**
   * The texts within one row must differ, because `Table` uses them as React keys.
   */
  rows: string[][]
  /** The flex values of the columns. The second column is wider, because it holds the longest texts. */
  widths: [second: number, others: number]
}

/**
 * Every row is laid out on its own, so the columns line up only because all rows use the same flex
 * values. With six columns and widths of 2.2 and 1.6, the second takes 2.2 of 10.2, about 22
 * percent.
 */
const Table = ({title, rows, widths: [second, others]}: Props) => (
  <View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.table}>
      {rows.map((row, line) => (
        <View key={line} style={styles.row}>
          {row.map((text, index) => (
            <View key={text} style={[styles.cell, {flex: index === 1 ? second : others}]}>
              {text === SDK_DOCUMENT ? (
                <Text role="link" style={[styles.text, styles.link]} onPress={openSdk}>
                  {t('user.document.sdk')}
                </Text>
              ) : (
                <Text lang="zh-CN" style={styles.text}>
                  {text}
                </Text>
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  </View>
)

export default function ShareInfoDoc() {
  return (
    <PageContainer title={t('user.document.shared')}>
      <Sections>
        <AboutDocument text={t('privacy.shared.about')} />
        <Section>
          <Text lang="zh-CN" style={styles.lead}>
            {LEAD}
          </Text>
          <Table title={t('privacy.shared.partners')} rows={partners} widths={[2.2, 1.6]} />
          <Text lang="zh-CN" style={styles.note}>
            {MERCHANTS}
          </Text>
        </Section>
        <Section>
          <Table title={t('privacy.shared.sdks')} rows={sdks} widths={[1.8, 1.6]} />
        </Section>
      </Sections>
      <LegalFooter lines={LEGAL_LINES.copyright} />
    </PageContainer>
  )
}
