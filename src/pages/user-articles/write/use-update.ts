import {useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {postApiItemContentArticleUpdateUGC} from '@/api/item/article'
import type {ArticleToSave} from '@/api/item/article'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {isUnanswered} from '@/api/request'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {asOfNow} from '@/hooks/as-of-now'
import {askToCheck} from '@/hooks/pending-changes'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {isPublic} from '../shared/visibility'
import type {WrittenArticle} from '../shared/written-article'
import {findSaved, toRecord} from './saved-article'
import type {useSavedArticle} from './use-saved-article'

/** What tells one version from another. The backend may remove blanks that were typed, and prices of goods change. */
const factsOf = ({title = '', content = '', images = [], products = []}: WrittenArticle): Record<string, unknown> => ({
  title: title.replace(/\s/g, ''),
  content: content.replace(/\s/g, ''),
  images: images.map(({url}) => url),
  products: products.map(({id}) => id),
})

/** Tells whether a field of the article holds something that it holds in none of the other versions. */
function hasNews(article: WrittenArticle, versions: WrittenArticle[]) {
  const known = versions.map(factsOf)
  return Object.entries(factsOf(article)).some(([name, fact]) => !known.some((one) => isEqual(one[name], fact)))
}

/**
 * Saves what was changed in the editor. Everything else stays as the person may have written it on another device
 * meanwhile.
 */
export function useUpdate({opened = {}, setOpened, isChanged}: ReturnType<typeof useSavedArticle>) {
  const addOwnChanges = useOwnChanges<WrittenArticle>(['images'], ['products'])
  /** Versions that were sent from here, or of which the person has read. */
  const known = useRef<WrittenArticle[]>([])

  /** Resolves to false if the person must check or decide something first. */
  return async function update(
    typed: WrittenArticle,
    status: ArticleToSave['status'],
    isStillShown: () => Promise<boolean>,
  ) {
    const hasChanges = isChanged()
    const [find, askUser] = [asOfNow(findSaved), asOfNow(getApiUserWebCurrentUser)]
    const send = asOfNow(postApiItemContentArticleUpdateUGC)
    async function look() {
      const found = await find(typed, meanwhile)
      if (found) return found
      await askUser() // After a login has expired, the backend hides drafts. This request opens the login page.
      return find(typed, meanwhile)
    }

    return changing('articles', async () => {
      const newest = await forSamePerson(look()).catch(async (error: unknown) => {
        if (!isUnanswered(error) || (await isStillShown())) throw error
        return forSamePerson(look()) // Whoever has left can't press again.
      })
      const article = addOwnChanges(typed, {opened, newest: newest?.written})
      const isHere = await isStillShown()
      if (newest && isHere && hasNews(newest.written, [opened, article, ...known.current])) {
        known.current.push(newest.written)
        await askToCheck(t('common.request.pageChanged'))
        return false
      }
      if (newest && status === 'EDITING' && isPublic(newest.article)) {
        const okText = t('contentArea.postArticle.saveDraft')
        const ask = () => askYesNo(t('contentArea.postArticle.unpublish'), null, {okText})
        // Whoever has left can't answer. What they have written is saved all the same.
        if (!(isHere ? await ask() : hasChanges)) return false
      }
      known.current.push(typed)
      await send({...toRecord(article, status), id: typed.id!})
      setOpened(typed)
      return true
    })
  }
}
