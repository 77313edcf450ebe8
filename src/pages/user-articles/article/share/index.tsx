/*
 * Returns a function that opens the share sheet for an article, with links that name the current
 * user.
 */
import {useShareLayer} from '@/components/share/use-share-layer'
import {getCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {linksTo} from './content'
import {LinkSheet} from './sheet'

interface Shared {
  articleId: number | string
  title: string | undefined
  image: string
}

export function useShareArticle() {
  const {url: site} = useEnv()
  const {open, onClose} = useShareLayer()
  return ({articleId, title, image}: Shared) => {
    // Read at the time of the press and not while drawing, so a login in between still gets into
    // the links.
    const {user, distributorInfo, appConfig} = getCommonData()
    const links = linksTo(articleId, {userId: user.id, distributorId: distributorInfo.id}, site)
    // Without a title the article goes out under the page's own title, and without a configured
    // type as type 0.
    const article = {
      title: title || `${t('article.articleDetail.title')} `,
      image,
      miniprogramType: appConfig.miniprogramType ?? 0,
      ...links,
    }
    void open(<LinkSheet article={article} onClose={onClose} />)
  }
}
