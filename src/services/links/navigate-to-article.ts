import {NavigationService} from '@/services/navigation'

/** Without an id the article's page says that there is none. */
export const navigateToArticle = (articleId: number | string = '', title?: string) =>
  NavigationService.navigate('Article', {articleId, ...(title && {title: {text: title}})})
