/*
 * A page for one article, whose answer the caller passes in. The article scrolls between an
 * optional header and an optional bottom bar. The bar stands outside `Answered`, so it doesn't
 * depend on whether there is an article to show.
 */
import type {ComponentProps} from 'react'
import type {ArticleText} from '@/api/item/article'
import {ArticleRichText} from '@/components/article/article-rich-text'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Scroller} from '@/components/common/scroller'
import {MoreButton} from '@/components/shortcuts/more-button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

/** "destroyAccountBtn" is an "agree" button that leads back to the page for deleting the account. */
export type ArticleButton = 'destroyAccountBtn'

interface Props {
  answer: ComponentProps<typeof Answered<ArticleText>>['answer']
  /**
   * An empty title counts as none, and the header falls back to a general one. The article's text
   * gets the title unchanged.
   */
  headTitle?: string | undefined
  /**
   * Leaves out the title and the "more" button together.
   */
  hiddenHeader?: boolean | undefined
  buttons?: ArticleButton[] | undefined
}

/**
 * The agree button hands `isAgreed` back to the page "DestroyAccount" as a parameter; nothing is
 * stored or sent from here.
 */
export const ArticleBasePage = ({answer, headTitle, hiddenHeader, buttons}: Props) => (
  <PageContainer
    style={styles.page}
    {...(!hiddenHeader && {
      title: headTitle || t('article.articleDetail.title'),
      rightContent: <MoreButton entries={['message', 'home', 'cart']} />,
    })}
  >
    <Answered answer={answer} empty={<NoData kind="articles" hasLink />}>
      {(article) => (
        <Scroller>
          <ArticleRichText data={article} headTitle={headTitle} />
        </Scroller>
      )}
    </Answered>
    {buttons?.includes('destroyAccountBtn') && (
      <BottomBar>
        <BarButton onPress={() => NavigationService.handBack('DestroyAccount', {confirm: {isAgreed: true}})}>
          {t('common.privacy.agreement')}
        </BarButton>
      </BottomBar>
    )}
  </PageContainer>
)

const styles = createStyle({page: {backgroundColor: '$white'}})
