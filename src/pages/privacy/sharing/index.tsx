import {View} from 'react-native'
import {LegalFooter} from '@/components/common/legal-footer'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {MALL_NAME} from '@/constants/names'
import {LEGAL_LINES} from '@/constants/settings'
import {Text} from '@/kit/text'
import {openSdk, SDK, SHARED} from '../shared/documents'
import {LEAD, MERCHANTS, partners, sdks} from './content'
import {styles} from './style'

interface Props {
  title: string
  rows: string[][]
  /** How much of a row its cells take: the second one, which holds the longest texts, and the others. */
  widths: [second: number, others: number]
}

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
              {text === SDK ? (
                <Text role="link" style={[styles.text, styles.link]} onPress={openSdk}>
                  {text}
                </Text>
              ) : (
                <Text style={styles.text}>{text}</Text>
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  </View>
)

/** With whom the mall shares what it knows of a person. */
export default function ShareInfoDoc() {
  return (
    <PageContainer title={SHARED}>
      <Sections>
        <Section>
          <Text style={styles.lead}>{LEAD}</Text>
          <Table title={`${MALL_NAME}合作方共享说明`} rows={partners} widths={[2.2, 1.6]} />
          <Text style={styles.note}>{MERCHANTS}</Text>
        </Section>
        <Section>
          <Table title={`${MALL_NAME}第三方SDK说明`} rows={sdks} widths={[1.8, 1.6]} />
        </Section>
      </Sections>
      <LegalFooter lines={LEGAL_LINES.copyright} />
    </PageContainer>
  )
}
