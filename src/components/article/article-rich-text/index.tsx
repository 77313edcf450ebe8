import {View} from 'react-native'
import type {ArticleText} from '@/api/item/article'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {Text} from '@/kit/text'
import {formatDate} from '@/utils/date'
import {formatHtmlString} from '@/utils/rich-text'
import {styles} from './style'

interface Props {
  data?: Pick<ArticleText, 'title' | 'createdAt' | 'content'> | null | undefined
  /** The title of the page's header. With it, the article's own title and date are left out. */
  headTitle?: string | undefined
}

/** An article by the operator, such as an agreement. It is as high as its text, so it needs a scrolling parent. */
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
