/*
 * Shows the notes about an item as a row of cards that scrolls sideways, below a title that can
 * lead to the full list.
 */
import {getApiItemContentArticleQueryByShopItem} from '@/api/item/article'
import {ArticleItem} from '@/components/article/article-item'
import {Section} from '@/components/common/section'
import {SideScroller} from '@/components/common/side-scroller'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useItemDetail} from '../data/context'
import {NOTE_COVER, styles} from './style'

export function NotesBar() {
  const {shopItemId} = useItemDetail().staticData.itemInfo
  // An answer that isn't there yet counts as no notes, so the section stays away until there is
  // something to show.
  const notes = useAnswer(getApiItemContentArticleQueryByShopItem, shopItemId, {once: true}).data?.data ?? []
  if (!notes.length) return null

  const showAll = () => NavigationService.navigate('NoteList', {shopItemId})
  // The title counts all loaded notes, but the row stops at nine: 12 notes give a title with 12
  // above nine cards. A single note is already in full view, so its title can't be pressed.
  return (
    <Section
      title={t('trade.itemDetail.noteList.title', {num: notes.length})}
      onTitlePress={notes.length > 1 ? showAll : undefined}
    >
      <SideScroller style={styles.notes} contentContainerStyle={styles.noteRow}>
        {notes.slice(0, 9).map((note) => (
          <ArticleItem key={note.id} isSimple item={note} coverSize={NOTE_COVER} wrapStyle={styles.note} />
        ))}
      </SideScroller>
    </Section>
  )
}
