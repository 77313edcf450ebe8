/*
 * Shows the app's version, the shared legal entries and the article on collected personal
 * information in a single group. The id of that article is read from the app configuration,
 * whereas the version and the legal entries need nothing from this page.
 */
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {ArticleItem, LegalItems} from '@/pages/settings/shared/legal-items'
import {SectionGroup} from '@/pages/settings/shared/section-item'
import {Version} from '@/pages/settings/shared/version'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/** No page of the app opens this one, but links do. */
export default function About() {
  const {personalInfoListId} = useAppConfig()
  return (
    <PageContainer title={t('user.appSetting.about')}>
      <Sections>
        <SectionGroup>
          <View style={styles.version}>
            <Version />
          </View>
          <LegalItems />
          <ArticleItem id={personalInfoListId}>{t('user.document.collected')}</ArticleItem>
        </SectionGroup>
      </Sections>
    </PageContainer>
  )
}

/**
 * The padding sits on a wrapper because `Version` gets no style from here.
 */
const styles = createStyle({
  version: {paddingVertical: 16},
})
