import type {PropsWithChildren, ReactNode} from 'react'
import {StatusBar, View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useIsScreenShown} from '@/services/navigation'
import {styles} from './style'

type Props = PropsWithChildren<{
  title: string
  /** At the foot of the page. */
  bar?: ReactNode
}>

/** The pages of levels and rights have a header as dark as night. */
export const NightPage = ({title, bar, children}: Props) => (
  <PageContainer title={title} headerStyle={styles.night} titleStyle={styles.onNight} leftIconStyle={styles.onNight}>
    {useIsScreenShown() && <StatusBar barStyle="light-content" />}
    <Sections>{children}</Sections>
    {bar}
  </PageContainer>
)

/** Goes on below the header, behind the page's cards. */
export const NightBand = ({children}: PropsWithChildren) => <View style={[styles.night, styles.band]}>{children}</View>
