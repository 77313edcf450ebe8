import {View} from 'react-native'
import {Header} from '@/components/common/header'
import {ScanPanel} from '@/components/scan-panel'
import {usePageTitle} from '@/platform/page-title'
import {t} from '@/services/intl'
import {useIsScreenShown} from '@/services/navigation'
import {styles} from './style'
import {useReadCode} from './use-read-code'

/** Scans a product's code, and passes it to the search or to the page that has asked for it. */
export default function ScanPage() {
  const handleRead = useReadCode()
  const isShown = useIsScreenShown()
  const title = t('common.scan.title')
  usePageTitle(title)
  return (
    <View style={styles.page}>
      <Header title={title} />
      {/* The camera stops when another page covers this one. */}
      {isShown && <ScanPanel onRead={handleRead} />}
    </View>
  )
}
