/*
 * Invites users to give feedback and offers two ways to do so: a row that opens the
 * `CustomerService` page and the hotline. It keeps no state of its own.
 */
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Text} from '@/kit/text'
import {HotlineItem} from '@/pages/settings/shared/hotline-item'
import {SectionGroup, SectionItem} from '@/pages/settings/shared/section-item'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** The backend has no endpoint for feedback, so users send it to customer service. */
export default function AdviceFeedback() {
  // `HotlineItem` draws nothing if there is no contact number. The group then has one row.
  return (
    <PageContainer title={t('user.userSetting.adviceFeedback')}>
      <Sections>
        <Section>
          <Text style={styles.text}>{t('user.feedback.invitation')}</Text>
        </Section>
        <SectionGroup>
          <SectionItem to="CustomerService">{t('item.actionBar.service')}</SectionItem>
          <HotlineItem />
        </SectionGroup>
      </Sections>
    </PageContainer>
  )
}

/**
 * Can stand below the component, which reads it only when it renders.
 */
const styles = createStyle({text: {fontSize: 14, lineHeight: 22, color: '$colorText'}})
