import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {FormattedMessage} from '@/services/intl'
import {styles} from './style'

export const notBuilt = {id: 'common.page.notBuilt', defaultMessage: '页面建设中'} as const

/** Stands for a page that is not built yet. */
export function Placeholder({children, ...page}: ComponentProps<typeof PageContainer>) {
  return (
    <PageContainer {...page}>
      <View style={styles.notYet}>
        <FormattedMessage {...notBuilt} style={styles.notYetText} />
        {children}
      </View>
    </PageContainer>
  )
}
