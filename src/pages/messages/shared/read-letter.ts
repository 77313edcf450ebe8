import type {StationLetter} from '@/api/basic/station-letter'
import {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {HTML_TAG_REG} from '@/constants/patterns'
import {NavigationService} from '@/services/navigation'
import {toText} from '@/utils/json'
import {formatMessageData} from '@/utils/station-letter'

const ABOUT_ARTICLES: (string | undefined)[] = Object.values(MESSAGE_BUSINESS_TYPE)

/** What a letter says, and what a press on it opens, if anything. */
export function readLetter(letter: StationLetter) {
  const {message, getFieldFromTempMapping} = formatMessageData(letter)
  const {title, noticeTemplate, businessType} = message
  const targetUrl = toText(message.targetUrl)
  const articleId = getFieldFromTempMapping('POST_ID')

  function open() {
    if (ABOUT_ARTICLES.includes(businessType)) NavigationService.navigate('ArticleProduct', {articleId})
    else if (targetUrl) NavigationService.navigate({path: targetUrl})
  }
  const leadsOn = ABOUT_ARTICLES.includes(businessType) || !!targetUrl
  return {
    title: toText(title) || letter.title,
    text: toText(noticeTemplate?.content)?.replace(HTML_TAG_REG, ''),
    cover: toText(noticeTemplate?.cover),
    open: leadsOn ? open : undefined,
  }
}
