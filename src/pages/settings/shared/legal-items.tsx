/*
 * Lists the legal documents as rows. Two open articles whose ids come from the app's
 * configuration, the other two open pages by their route. `LegalItems` returns bare rows without a
 * frame, so the caller puts the group around them.
 */
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {SectionItem} from './section-item'

interface Props {
  /** The row's label, which is also the article's title. */
  children: string
  /** Undefined if the operator hasn't set this article. */
  id: number | undefined
}

/**
 * Shown even without an id, which is then left to `navigateToArticle`.
 */
export const ArticleItem = ({children, id}: Props) => (
  <SectionItem onPress={() => navigateToArticle(id, children)}>{children}</SectionItem>
)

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
