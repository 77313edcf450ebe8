/*
 * Draws one published article as a card in the grid, with a like button inside a card that opens
 * the article wherever else it is pressed. The card holds no like state of its own: `getLikes`
 * merges the loaded article with `isLikedNow` from the parent. A press on the button first waits
 * for `setOperation`, then reports the new state through `onLike`, and the changed prop brings
 * back the new icon and count.
 */
import {View} from 'react-native'
import {delay} from 'es-toolkit/promise/delay'
import type {UserArticle} from '@/api/item/article'
import {onArticle} from '@/api/item/user-operations'
import {AutoHeightImage} from '@/components/common/auto-height-image'
import {Avatar} from '@/components/common/avatar'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {cardToPress, nameAsLink} from '@/components/common/touchable/card'
import {themes} from '@/constants/themes'
import {setOperation} from '@/hooks/use-operation'
import {useSendOnce} from '@/hooks/use-send-once'
import {useCountChanges} from '@/hooks/use-tell-change'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Text} from '@/kit/text'
import {isWithdrawn} from '@/pages/user-articles/shared/visibility'
import {writerNameOf} from '@/pages/user-articles/shared/writer-name'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {pictureUrl} from '@/utils/picture-url'
import {formatLikes, getLikes} from './likes'
import {CARD_WIDTH, styles} from './style'

interface Props {
  article: UserArticle
  /** Whether the user has liked the article since it was loaded. Undefined if they haven't pressed the button. */
  isLikedNow: boolean | undefined
  /**
   * Called once the operation has gone through, with the state that now holds. The parent keeps
   * its likes in a map with the article object as the key, so this must be the same object that
   * came in as a prop, not a copy.
   */
  onLike: (article: UserArticle, isLiked: boolean) => void
}

export function ArticleCard({article, isLikedNow, onLike}: Props) {
  const {id, title, content, headImageUrl, createdBy} = article
  const {isLiked, count} = getLikes(article, isLikedNow)
  useCountChanges(isLiked ? 'on' : 'off')
  // Both calls use the `isLiked` of the render in which the button was pressed, so the request and
  // the parent get the same state. If `setOperation` rejects, `onLike` isn't reached and the card
  // keeps its icon and count. With 11 loaded likes and none from the user, the first press leads
  // to 12 and a later one back to 11.
  const [toggle] = useSendOnce(async () => {
    await setOperation(!isLiked, onArticle('LIKE', id, createdBy?.id))
    onLike(article, !isLiked)
    await delay(DOUBLE_TAP_MS) // A second press takes the like back, so the second tap of a double tap must not count.
  })

  // The picture and `tagOnPicture` depend on the same test, because that style pulls the tag up
  // over the picture and would push it out of a card without one. Line breaks in the content
  // become single spaces, so blank lines don't use up the three lines of text.
  return (
    <Touchable
      {...cardToPress}
      style={styles.card}
      onPress={() => NavigationService.navigate('ArticleProduct', {articleId: id})}
    >
      {!!headImageUrl && (
        <AutoHeightImage
          source={{uri: pictureUrl({src: headImageUrl, width: CARD_WIDTH})}}
          width={CARD_WIDTH}
          height={CARD_WIDTH * 0.75}
        />
      )}
      {isWithdrawn(article) && (
        <View style={[styles.tag, !!headImageUrl && styles.tagOnPicture]}>
          <Text style={styles.tagText}>{t('common.ugc.articleInterceptTag')}</Text>
        </View>
      )}
      <View style={styles.words}>
        <Text {...nameAsLink} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.text}>
          {content?.replace(/\s+/g, ' ')}
        </Text>
        <View style={styles.foot}>
          <Avatar src={createdBy?.avatar} size={20} />
          <Text numberOfLines={1} style={styles.writer}>
            {writerNameOf(createdBy)}
          </Text>
          <Touchable
            aria-label={`${t('ugc.message.tab.like')} ${formatLikes(count)}`.trim()}
            aria-pressed={isLiked}
            style={styles.like}
            onPress={toggle}
          >
            <Icon
              type={isLiked ? 'thumbs-up-fill' : 'thumbs-up'}
              size={16}
              color={isLiked ? themes.$primaryFill : themes.$colorTextSecondary}
            />
            <Text style={styles.likes}>{formatLikes(count)}</Text>
          </Touchable>
        </View>
      </View>
    </Touchable>
  )
}
