/*
 * Writes a new article or edits a saved one, depending on whether the route has an id. The article
 * is kept outside of the page: the form and the pictures write their changes there, and the linked
 * goods are read from it. `useSavedArticle` and `useSaving` get the same form handle, and the
 * latter also gets the result of the former. The back key and the hint about drafts both go
 * through `askToSave`, which offers to save before it lets users leave.
 */
import {useRef, useState} from 'react'
import {getApiItemContentArticlePagePersonalArticle} from '@/api/item/article'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {useIsSlow} from '@/kit/use-is-slow'
import type {FormHandle} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {changeWritten, getWritten, isBegun, putWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {DraftHint} from './draft-hint'
import {getFields} from './fields'
import {LinkedProducts} from './linked-products'
import {openOwnArticles} from './open-own-articles'
import {Pictures} from './pictures'
import {useSavedArticle} from './use-saved-article'
import {useSaving} from './use-saving'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** With an id, the page edits that article. */
    PostArticle: {id?: number}
  }
}

/**
 * The query stands outside of the component, so that each render passes the same object.
 */
const DRAFTS = {status: 'EDITING'}

/** The open page can get another article. Then a new editor takes the place of the old one. */
export default function WriteArticle() {
  // Going from one article to another changes the key, so the state below, such as `hasShown`,
  // starts afresh.
  const {id} = useRouteParams<'PostArticle'>({id: 'number'})
  return <Editor key={id} id={id} />
}

function Editor({id}: {id: number | undefined}) {
  const form = useRef<FormHandle<WrittenArticle>>(null)
  const [isUploading, setUploading] = useState(false)
  const [isDragged, setDragged] = useState(false)
  // An upload or a drag in progress is known to this component's state, so the hook has to be told
  // about it.
  const saved = useSavedArticle(id, {form, isBusy: isUploading || isDragged})
  const {save, isSaving} = useSaving(id, {form, isUploading, saved})

  // The hint is meant for new articles, so an edited one passes no request.
  const drafts = useAnswer(id ? null : getApiItemContentArticlePagePersonalArticle, DRAFTS, {once: true})
  // The hint about drafts would push the form down if it came late. The page waits for it, but only for a second.
  const isSlow = useIsSlow(drafts.isPending, 1000)
  // Once the form shows, it stays, even if the drafts are asked for again: its pictures may still be uploading.
  const [hasShown, setShown] = useState(false)
  // With an id, the form waits for the opened article, however long that takes. Without one, it
  // waits for the drafts or a second at most: an answer after 300 ms shows it then, while one that
  // takes 3 s lets it show after 1 s, still without the hint.
  const isReady = hasShown || (id ? !!saved.opened : !drafts.isPending || isSlow)
  // React allows setting state during a render if a condition ends it. Without `!hasShown`, the
  // component would render again and again.
  if (isReady && !hasShown) setShown(true)

  // Calls `leave` at once if there is nothing to lose. `refusal` is the label of the button that
  // leaves without saving. A running upload counts as unsaved work, even if nothing else was
  // changed.
  function askToSave(question: MessageId, refusal: MessageId, leave: () => void) {
    const isChanged = id ? saved.isChanged() : isBegun(getWritten())
    if (!isChanged && !isUploading) return leave()
    // Saving the changes here would turn a published article into a draft.
    if (id && !saved.isDraft) return showConfirmDialog(null, t(question), leave, {okText: t(refusal)})
    // `leave` is handed to the refusing button alone. The other button starts the save and leaves
    // what follows to it.
    showConfirmDialog(null, t(question), () => void save('EDITING'), {
      okText: t('contentArea.postArticle.saveDraft'),
      cancelText: t(refusal),
      onCancel: leave,
      maskClosable: true, // Neither button leads back to the article.
    })
  }
  useBackKey(() =>
    askToSave('contentArea.postArticle.backTips', 'common.modal.backBtn', () => {
      putWritten(id)
      NavigationService.goBack()
    }),
  )
  // `openOwnArticles` goes back by itself, so this callback, unlike the one of the back key, must
  // not do so as well.
  const openDrafts = () =>
    askToSave('contentArea.postArticle.draftTips', 'contentArea.postArticle.noSave', () =>
      openOwnArticles({tab: 'drafts'}),
    )

  // The header's button waits for `isReady` too, because the form handle is empty until the form
  // is mounted. Until then an edited article goes through `Answered`, which gets the whole answer
  // and an element for an empty one. A new article has nothing to fail on and shows just the
  // skeleton.
  return (
    <PageContainer
      title={t('contentArea.postArticle.title')}
      rightContent={
        isReady && <HeaderButton label={t('contentArea.postArticle.saveDraft')} onPress={() => void save('EDITING')} />
      }
    >
      {isReady ? (
        <>
          {!!drafts.data?.total && <DraftHint onOpen={openDrafts} />}
          <Sections scrollEnabled={!isDragged}>
            <Pictures id={id} onPending={setUploading} onDrag={setDragged} />
            <FormSection
              ref={form}
              fields={getFields()}
              initialValues={getWritten(id)}
              onValuesChange={(part) => changeWritten(id, part)}
            />
            <LinkedProducts id={id} />
          </Sections>
          <BottomBar>
            <BarButton loading={isSaving} onPress={() => void save('PUBLISHED')}>
              {t('contentArea.postArticle.release')}
            </BarButton>
          </BottomBar>
        </>
      ) : id ? (
        <Answered answer={saved.answer} empty={<NoData kind="articles" />}>
          {() => <Skeleton />}
        </Answered>
      ) : (
        <Skeleton />
      )}
    </PageContainer>
  )
}
