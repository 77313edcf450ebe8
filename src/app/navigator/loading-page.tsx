import {useRoute} from '@react-navigation/native'
import {View} from 'react-native'
import {Header} from '@/components/common/header'
import {Skeleton} from '@/components/common/skeleton'
import {useIsSlow} from '@/kit/use-is-slow'
import {Loading} from '@/kit/loading'
import {isSheet} from './stack'
import {styles} from './style'

const PATIENCE_MS = 200

/**
 * The grey shapes appear only after a moment. Most pages are there sooner, and the shapes would flash and slow them.
 */
export function LoadingPage({isTab}: {isTab: boolean}) {
  const isWaiting = useIsSlow(true, PATIENCE_MS)
  if (isSheet(useRoute())) return <Loading toast visible />
  return (
    <View style={styles.page}>
      {isWaiting && (
        <>
          <Header leftContent={isTab ? null : undefined} />
          <Skeleton />
        </>
      )}
    </View>
  )
}
