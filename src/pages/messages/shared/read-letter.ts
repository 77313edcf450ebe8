import type {StationLetter} from '@/api/basic/station-letter'
import {openArticleOf} from '@/components/article/open-article-of'
import {HTML_TAG_REG} from '@/constants/patterns'
import {NavigationService} from '@/services/navigation'
import {ifText} from '@/utils/json'
import {unpackLetter, isAboutArticle} from '@/utils/station-letter'

/** What a letter shows, and the function that opens its target. `open` is missing if the letter leads nowhere. */
export function readLetter(letter: StationLetter) {
  const {message} = unpackLetter(letter)
  const {title, noticeTemplate} = message
  const targetUrl = ifText(message.targetUrl)
  const isOfArticle = isAboutArticle(letter)

  function open() {
    if (isOfArticle) openArticleOf(letter)
    else if (targetUrl) NavigationService.openLink(targetUrl)
  }
  return {
    title: ifText(title) || letter.title,
    text: ifText(noticeTemplate?.content)?.replace(HTML_TAG_REG, ''),
    cover: ifText(noticeTemplate?.cover),
    open: isOfArticle || targetUrl ? open : undefined,
  }
}
