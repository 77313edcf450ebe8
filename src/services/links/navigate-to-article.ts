import {NavigationService} from '@/services/navigation'

/** Without an id, the article's page says that there is no article. */
export const navigateToArticle = (articleId: number | string = '', title?: string) =>
  NavigationService.navigate('Article', {articleId, ...(title && {title: {text: title}})})
