import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {SectionItem} from './section-item'

interface Props {
  /** What the article is called too. */
  children: string
  /** The operator may have set none. */
  id: number | undefined
}

export const ArticleItem = ({children, id}: Props) => (
  <SectionItem onPress={() => navigateToArticle(id, children)}>{children}</SectionItem>
)

/** The documents that every settings page with documents has. */
export function LegalItems() {
  const {registrationId, privacyId} = useAppConfig()
  return (
    <>
      <ArticleItem id={registrationId}>{t('common.privacy.UserAgreement')}</ArticleItem>
      <SectionItem to="PolicyEx">{t('user.document.summary')}</SectionItem>
      <ArticleItem id={privacyId}>{t('common.privacy.privacy')}</ArticleItem>
      <SectionItem to="ShareInfoDoc">{t('user.document.shared')}</SectionItem>
    </>
  )
}
