/*
 * Loads an article by its id and shows it in a bottom sheet once it is answered. The button in the
 * footer and the sheet's own way of closing both end in onClose, so the caller holds the visible
 * state.
 */
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {ArticleRichText} from '@/components/article/article-rich-text'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {styles as shared} from '../style'
import {styles} from './style'

interface Props {
  articleId: number
  title: string
  visible: boolean
  onClose: () => void
}

export default function RulesSheet({articleId, title, visible, onClose}: Props) {
  // Banner mounts this sheet only on demand, so a buyer who doesn't open the rules causes no
  // request for them.
  const answer = useAnswer(getApiItemContentArticleQuery, {id: articleId}, {once: true})
  return (
    <BottomSheet
      visible={visible}
      title={title}
      style={shared.sheet}
      footerProps={{btnText: t('trade.itemDetail.promotionDesc.btn'), style: styles.understood, onPress: onClose}}
      onClose={onClose}
    >
      <Answered answer={answer}>{({article}) => <ArticleRichText headTitle={title} data={article} />}</Answered>
    </BottomSheet>
  )
}
