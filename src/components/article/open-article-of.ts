/*
 * Opens the article that a letter is about. A letter about a comment leads to the article's
 * comments, but only if it has a `POST_ID`; otherwise the article itself opens.
 */
import type {StationLetter} from '@/api/basic/station-letter'
import {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {NavigationService} from '@/services/navigation'
import {unpackLetter} from '@/utils/station-letter'

export function openArticleOf(letter: StationLetter) {
  const {message, getTemplateValue} = unpackLetter(letter)
  const articleId = getTemplateValue('POST_ID')
  if (articleId && message.businessType === MESSAGE_BUSINESS_TYPE.comment)
    NavigationService.navigate('ArticleComment', {articleId})
  else NavigationService.navigate('ArticleProduct', {articleId})
}
