/*
 * Shows who wrote an article and gives that user a menu to edit or delete it. AuthorRow decides
 * whether the menu button appears. ChangeButton runs the menu, the confirmation, the request and
 * the way back as one operation, so a second press can't start another meanwhile.
 */
import {View} from 'react-native'
import {postApiItemContentArticleDelete} from '@/api/item/article'
import type {UserArticle} from '@/api/item/article'
import {Avatar} from '@/components/common/avatar'
import {HeaderButton} from '@/components/common/header/header-button'
import {useSendOnce} from '@/hooks/use-send-once'
import {chooseAction} from '@/kit/action-sheet'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {writerNameOf} from '../shared/writer-name'
import {styles} from './style'

type Article = Pick<UserArticle, 'id' | 'title' | 'createdBy'>

export function AuthorRow({article}: {article: Article}) {
  // A guest has no id, and an article may lack an author. The test for an id below keeps two
  // missing ids from counting as a match.
  const {user} = useCommonData()
  const {createdBy} = article
  return (
    <View style={styles.author}>
      <Avatar src={createdBy?.avatar} size={24} resizeMode="cover" />
      <Text numberOfLines={1} style={styles.name}>
        {writerNameOf(createdBy)}
      </Text>
      {!!user.id && user.id === createdBy?.id && <ChangeButton article={article} />}
    </View>
  )
}

function ChangeButton({article: {id, title: about}}: {article: Article}) {
  const [change, , isStillShown] = useSendOnce(async () => {
    const okText = t('common.action.delete')
    const actions = {edit: t('common.action.edit'), remove: okText}
    const action = await chooseAction({actions, cancel: t('common.action.cancel')})
    if (action === 'edit') NavigationService.navigate('PostArticle', {id})
    // Ends the operation after a cancelled menu, and also after the editor has been opened.
    if (action !== 'remove') return
    if (!(await askYesNo(t('article.articleDetail.deleteWarn'), null, {about, okText}))) return
    // A failure throws here, so the page stays open and the author can try again.
    await postApiItemContentArticleDelete({id})
    // The user may have left during the request, and going back then would close a different page.
    if (await isStillShown()) NavigationService.goBack()
  })
  return <HeaderButton icon="more" label={t('common.viewMoreModal.viewMore')} onPress={change} />
}
