import {View} from 'react-native'
import {Header} from '@/components/common/header'
import {ScanPanel} from '@/components/scan-panel'
import {usePageTitle} from '@/platform/page-title'
import {t} from '@/services/intl'
import {useIsScreenShown} from '@/services/navigation'
import {styles} from './style'
import {useReadCode} from './use-read-code'

/** Reads a product's code, and hands it to the search or to the page that asked for it. */
export default function ScanPage() {
  const handleRead = useReadCode()
  const isShown = useIsScreenShown()
  const title = t('common.scan.title')
  usePageTitle(title)
  return (
    <View style={styles.page}>
      <Header title={title} />
      {/* The camera belongs to the page that is shown: it ends when another one covers this. */}
      {isShown && <ScanPanel onRead={handleRead} />}
    </View>
  )
}
