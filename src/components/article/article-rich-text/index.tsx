import {View} from 'react-native'
import type {ArticleText} from '@/api/item/article'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {Text} from '@/kit/text'
import {formatDate} from '@/utils/date'
import {formatHtmlString} from '@/utils/rich-text'
import {styles} from './style'

interface Props {
  data?: Pick<ArticleText, 'title' | 'createdAt' | 'content'> | null | undefined
  /** What stands above the article already: its own title and date are left out. */
  headTitle?: string | undefined
}

/** An article of the operator's: an agreement, a rule. It is as high as its text, and stands in what scrolls. */
export const ArticleRichText = ({data, headTitle}: Props) => (
  <View style={styles.article}>
    {!headTitle && (
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {data?.title}
        </Text>
        <Text style={styles.date}>{formatDate(data?.createdAt)}</Text>
      </View>
    )}
    <WithHeightWebView source={{html: formatHtmlString(data?.content)}} />
  </View>
)
