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
  /** At the foot of the page. */
  bar?: ReactNode
}>

async function askForMember() {
  await refresh('memberInfo')
  if (!getCommonData().memberInfo.currentLevel) Toast.fail(t('common.loadFailed.text'))
}

/** The pages of levels and rights have a header as dark as night. */
export function NightPage({title, bar, children}: Props) {
  const {user, memberInfo} = useCommonData()
  // Every answer brings a level, if only an empty one. Without an answer, nobody knows whether there are rights.
  const isFailed = !!user.id && !memberInfo.currentLevel
  return (
    <PageContainer title={title} headerStyle={styles.night} titleStyle={styles.onNight} leftIconStyle={styles.onNight}>
      <LightStatusBar />
      {isFailed ? <LoadFailed onRetry={() => void askForMember()} /> : <Sections>{children}</Sections>}
      {!isFailed && bar}
    </PageContainer>
  )
}

/** Goes on below the header, behind the page's cards. */
export const NightBand = ({children}: PropsWithChildren) => <View style={[styles.night, styles.band]}>{children}</View>
