import {useRef} from 'react'
import {pickBy} from 'es-toolkit/object/pickBy'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {postApiItemContentArticleUpdateUGC} from '@/api/item/article'
import type {ArticleToSave} from '@/api/item/article'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {askAgainIfLost} from '@/api/request'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {asOfNow} from '@/hooks/as-of-now'
import {askToCheck} from '@/hooks/pending-changes'
import {byId} from '@/hooks/use-send-once'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {isPublic} from '../shared/visibility'
import {getWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {findSaved, toRecord} from './saved-article'
import type {useSavedArticle} from './use-saved-article'

/**
 * The file's name in the address of a picture. Some backends sign the whole address anew in each answer. The name can
 * stand behind the "?", as in "/show?file=1.jpg".
 */
const fileOf = (url: string) => /[^?&]*\.(bmp|gif|heic|jpe?g|png|webp)\b/i.exec(url)?.[0] ?? url

/** What tells one version from another. The backend may remove blanks that were typed, and prices of goods change. */
const factsOf = ({title = '', content = '', images = [], products = []}: WrittenArticle): Record<string, unknown> => ({
  title: title.replace(/\s/g, ''),
  content: content.replace(/\s/g, ''),
  images: images.map(({url}) => fileOf(url)),
  products: new Set(products.map(byId)),
})

/** Tells whether a field of the article holds something that it holds in none of the other versions. */
function hasNews(article: WrittenArticle, versions: WrittenArticle[]) {
  const isKnown = (name: string, fact: unknown) =>
    versions.some((one) => name in one && isEqual(factsOf(one)[name], fact))
  return Object.entries(factsOf(article)).some(([name, fact]) => !isKnown(name, fact))
}

/**
 * Saves what was changed in the editor. Everything else stays as the person may have written it on another device
 * meanwhile. `useOwnChanges` can't do this: it takes each press for one that was sent, but here a press may only ask
 * people to check the article.
 */
export function useUpdate({opened = {}, setOpened, show}: ReturnType<typeof useSavedArticle>) {
  /** The changed fields of each press that has failed. They may have arrived, although the answer was lost. */
  const sent = useRef<WrittenArticle[]>([])
  /** The versions of other devices about which the person has been told. */
  const told = useRef<WrittenArticle[]>([])

  /** Resolves to false if the person must check or decide something first. */
  return async function update(
    typed: WrittenArticle,
    status: ArticleToSave['status'],
    isStillShown: () => Promise<boolean>,
  ) {
    const [find, askUser] = [asOfNow(findSaved), asOfNow(getApiUserWebCurrentUser)]
    const send = asOfNow(postApiItemContentArticleUpdateUGC)
    async function look() {
      const found = await find(typed, meanwhile)
      if (found) return found
      await askUser() // After a login has expired, the backend hides drafts. This request opens the login page.
      return find(typed, meanwhile)
    }
    const isOwn = (value: unknown, name: keyof WrittenArticle) =>
      sent.current.some((one) => name in one) || ![opened, ...told.current].some((other) => isEqual(value, other[name]))

    return changing('articles', async () => {
      // Whoever has left can't press again, so this asks once more if the answer gets lost.
      const newest = await forSamePerson(askAgainIfLost(look, () => true))
      const article = newest ? {...newest.written, ...pickBy(typed, isOwn)} : typed
      const isHere = await isStillShown()
      if (newest && isHere) {
        const isDisputed = hasNews(newest.written, [opened, article, ...sent.current, ...told.current])
        // The other device may still be writing this draft, so nobody may read it before the person has seen it.
        const isUnseen = status === 'PUBLISHED' && !isPublic(newest.article) && hasNews(article, [typed])
        if (isDisputed || isUnseen) {
          told.current.push(newest.written)
          // What was typed since the press stays.
          show({...article, ...pickBy(getWritten(typed.id), (value, name) => !isEqual(value, typed[name]))})
          await askToCheck(t('common.request.pageChanged'))
          return false
        }
      }
      if (newest && status === 'EDITING' && isPublic(newest.article)) {
        const okText = t('contentArea.postArticle.saveDraft')
        const ask = () => askYesNo(t('contentArea.postArticle.unpublish'), null, {okText})
        // Whoever has left can't answer. What they have written is saved all the same.
        if (!(isHere ? await ask() : !isEqual(article, newest.written))) return false
      }
      sent.current.push(pickBy(typed, isOwn))
      await send({...toRecord(article, status), id: typed.id!})
      setOpened(typed)
      sent.current = []
      told.current = []
      return true
    })
  }
}
