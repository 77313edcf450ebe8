/*
 * Shows the app's logo, name and version above its legal articles, and offers to clear the cache
 * and to look for a new version. The cache entry displays the size from `useCache` and asks before
 * it deletes anything; the version check runs as soon as its entry is pressed.
 */
import {View} from 'react-native'
import {CommonImage} from '@/components/common/image'
import {LegalFooter} from '@/components/common/legal-footer'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {lanmuLogo} from '@/constants/pictures'
import {APP_NAME} from '@/constants/names'
import {LEGAL_LINES} from '@/constants/settings'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {ask} from '@/pages/settings/shared/ask'
import {ArticleItem, LegalItems} from '@/pages/settings/shared/legal-items'
import {SectionGroup, SectionItem} from '@/pages/settings/shared/section-item'
import {Version} from '@/pages/settings/shared/version'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {checkVersion} from './check-version'
import {styles} from './style'
import {useCache} from './use-cache'

export default function AppSetting() {
  const {platformQualification, personalInfoListId} = useAppConfig()
  // `bytes` is 0 until the size has been read and again after clearing, and at 0 a press on the
  // entry does nothing. The label is rounded to a tenth of a megabyte: 1,572,864 bytes give
  // "1.5M", while 40,000 give "0.0M" and can still be cleared, since the condition tests the bytes
  // and not the label.
  const {bytes, clear} = useCache()
  // Only the guarded function is taken, as the entry has no loading state to show.
  const [check] = useSendOnce(checkVersion)

  return (
    <PageContainer title={t('user.userSetting.aboutUs')}>
      <Sections>
        <View style={styles.head}>
          <CommonImage source={{uri: lanmuLogo}} resizeMode="contain" style={styles.logo} />
          <Text style={styles.name}>{APP_NAME}</Text>
          <Version />
        </View>
        <SectionGroup>
          <ArticleItem id={platformQualification}>{t('platform.qualification.title')}</ArticleItem>
          <LegalItems />
          <ArticleItem id={personalInfoListId}>{t('user.document.collected')}</ArticleItem>
          <SectionItem
            extra={`${(bytes / 1024 / 1024).toFixed(1)}M`}
            onPress={() =>
              bytes > 0 && ask(t('user.appSetting.sureToClearLocalStorage'), clear, t('user.setting.cacheClean'))
            }
          >
            {t('user.setting.cacheClean')}
          </SectionItem>
          <SectionItem action={t('user.appSetting.checkNewVersion')} onPress={check}>
            {t('user.appSetting.versionUpdate')}
          </SectionItem>
        </SectionGroup>
      </Sections>
      <LegalFooter lines={LEGAL_LINES.copyright} />
    </PageContainer>
  )
}
