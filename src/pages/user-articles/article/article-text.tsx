import {useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {formatHtmlString} from '@/utils/rich-text'
import {styles} from './style'

/**
 * The height of the text is known only after it has been drawn. Until then it fills the screen, so that nobody sees the
 * rest of the page jump.
 */
export function ArticleText({html, isByUser}: {html: string | null | undefined; isByUser: boolean}) {
  const {height} = useWindowDimensions()
  const [isMeasured, setMeasured] = useState(false)
  return (
    <View style={[styles.text, !isMeasured && {minHeight: height}]}>
      <WithHeightWebView
        source={{html: formatHtmlString(html)}}
        isByUser={isByUser}
        onHeight={() => setMeasured(true)}
      />
      {!isMeasured && <TextSkeleton style={styles.linesSkeleton} />}
    </View>
  )
}

export const TextSkeleton = ({style = styles.pageSkeleton}: {style?: StyleProp<ViewStyle>}) => (
  <Skeleton fits style={style}>
    <SkeletonBlock width="60%" height={24} />
    {(['100%', '100%', '76%', '100%', '44%'] as const).map((width, line) => (
      <SkeletonBlock key={line} width={width} />
    ))}
  </Skeleton>
)
