import type {StationLetter} from '@/api/basic/station-letter'
import {openArticleOf} from '@/components/article/open-article-of'
import {HTML_TAG_REG} from '@/constants/patterns'
import {NavigationService} from '@/services/navigation'
import {toText} from '@/utils/json'
import {formatMessageData, isAboutArticle} from '@/utils/station-letter'

/** What a letter says, and what a press on it opens, if anything. */
export function readLetter(letter: StationLetter) {
  const {message} = formatMessageData(letter)
  const {title, noticeTemplate} = message
  const targetUrl = toText(message.targetUrl)
  const isOfArticle = isAboutArticle(letter)

  function open() {
    if (isOfArticle) openArticleOf(letter)
    else if (targetUrl) NavigationService.navigate({path: targetUrl})
  }
  return {
    title: toText(title) || letter.title,
    text: toText(noticeTemplate?.content)?.replace(HTML_TAG_REG, ''),
    cover: toText(noticeTemplate?.cover),
    open: isOfArticle || targetUrl ? open : undefined,
  }
}
