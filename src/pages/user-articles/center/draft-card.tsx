/*
 * Shows a draft as a card in the same grid as the published articles; a press opens it for further
 * writing by its id.
 */
import {View} from 'react-native'
import type {UserArticle} from '@/api/item/article'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {CARD_WIDTH, styles} from './style'

/**
 * Drafts may be incomplete. Without a title the card shows a substitute text in the paler
 * `untitled` style, and without `updatedAt` it shows the time of creation as that of the last
 * edit.
 */
export const DraftCard = ({draft: {id, title, headImageUrl, updatedAt, createdAt}}: {draft: UserArticle}) => (
  <Touchable role="link" style={styles.card} onPress={() => NavigationService.navigate('PostArticle', {id})}>
    <ProductImage src={headImageUrl ?? ''} size={CARD_WIDTH} resizeMode="cover" />
    <View style={styles.words}>
      <Text numberOfLines={2} style={[styles.title, !title && styles.untitled]}>
        {title || t('ugc.center.draft.noContent')}
      </Text>
      <Text style={styles.time}>
        {t('ugc.center.draft.lastEditedTime', {
          lastEditedTime: formatDate(updatedAt ?? createdAt, 'custom', 'MM-dd HH:mm'),
        })}
      </Text>
    </View>
  </Touchable>
)
