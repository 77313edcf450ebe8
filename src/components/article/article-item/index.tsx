/*
 * Draws an article as a card that opens the article's page when pressed. The wide form is a row
 * with the words first and the picture after them; the narrow form stacks an optional cover above
 * the words. Both forms share the title, the date and the counts, and `isSimple` picks the styles
 * around them.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ArticleRecord} from '@/api/item/article'
import {Icon} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {formatCount} from './format-count'
import {styles} from './style'

export {ARTICLE_ITEM_HEIGHT, ARTICLE_PICTURE} from './style'

interface Props {
  item: ArticleRecord
  /** The narrow form has no picture, and fits half of the screen's width. */
  isSimple?: boolean
  /** Adds a picture above the text of the narrow form. The picture grows with the card. */
  coverSize?: {width: number; height: number}
  /**
   * Comes last in the card's list of styles, so it overrides them. A different margin or padding
   * in a wide card makes `ARTICLE_ITEM_HEIGHT` wrong for it.
   */
  wrapStyle?: StyleProp<ViewStyle>
}

/**
 * `memo` compares the props shallowly, so an `item`, `coverSize` or `wrapStyle` that the parent
 * builds anew draws the card again. A missing picture never removes its place: the cover shows an
 * icon instead, and the wide form an empty view, so that its rows stay equally high.
 */
export const ArticleItem = memo(function ArticleItem({item, isSimple, coverSize, wrapStyle}: Props) {
  const {id, title, headImageUrl} = item
  const open = () => NavigationService.navigate('ArticleProduct', {articleId: id, buttons: false})

  return (
    <Touchable role="link" onPress={open} style={[styles.card, !isSimple && styles.wideCard, wrapStyle]}>
      {isSimple && coverSize && (
        <View style={[styles.cover, {minHeight: coverSize.height}]}>
          {headImageUrl ? (
            <ProductImage src={headImageUrl} {...coverSize} resizeMode="cover" style={styles.coverPicture} />
          ) : (
            <Icon type="guide" size={48} color={themes.$primaryColor} />
          )}
        </View>
      )}
      <View style={isSimple ? styles.narrowWords : styles.wideWords}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={[styles.facts, isSimple && styles.narrowFacts]}>
          <Text style={styles.fact}>{formatDate(item.createdAt, 'day')}</Text>
          {!isSimple && <View style={styles.space} />}
          <View style={styles.counts}>
            <Icon type="visible" size="xs" style={styles.icon} />
            <Text style={styles.fact}>{formatCount(item.lookCount)}</Text>
            <View style={styles.space} />
            <Icon type="share" size={14} style={styles.icon} />
            <Text style={styles.fact}>{formatCount(item.shareCount)}</Text>
          </View>
        </View>
      </View>
      {!isSimple &&
        (headImageUrl ? (
          <ProductImage src={headImageUrl} resizeMode="cover" style={styles.picture} />
        ) : (
          <View style={styles.picture} />
        ))}
    </Touchable>
  )
})
