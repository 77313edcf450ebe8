import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {LightStatusBar} from '@/components/common/light-status-bar'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Toast} from '@/kit/toast'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'

type Props = PropsWithChildren<{
  title: string
  bar?: ReactNode
}>

async function askForMember() {
  await refresh('memberInfo')
  if (!getCommonData().memberInfo.currentLevel) Toast.fail(t('common.loadFailed.text'))
}

/** The frame of the pages about levels and rights, with a dark header. */
export function DarkPage({title, bar, children}: Props) {
  const {user, memberInfo} = useCommonData()
  // A loaded member always has a level, even if the level is empty. Without one, the request has failed.
  const isFailed = !!user.id && !memberInfo.currentLevel
  return (
    <PageContainer title={title} headerStyle={styles.dark} titleStyle={styles.onDark} leftIconStyle={styles.onDark}>
      <LightStatusBar />
      {isFailed ? <LoadFailed onRetry={() => void askForMember()} /> : <Sections>{children}</Sections>}
      {!isFailed && bar}
    </PageContainer>
  )
}

/** Continues the dark header behind the page's cards. */
export const DarkBand = ({children}: PropsWithChildren) => <View style={[styles.dark, styles.band]}>{children}</View>
