import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {LightStatusBar} from '@/kit/light-status-bar'
import {refresh, useCommonData} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {styles} from './style'

type Props = PropsWithChildren<{
  title: string
  bar?: ReactNode
}>

const loadMember = async () => refresh('memberInfo', await slots.memberInfo.load({}))

/** The frame of the pages about levels and rights, with a dark header. */
export function DarkPage({title, bar, children}: Props) {
  const {user, memberInfo} = useCommonData()
  // A loaded member always has a level, even if the level is empty.
  const isMissing = !!user.id && !memberInfo.currentLevel
  const member = useAnswer(isMissing ? loadMember : null)
  const draw = () => {
    if (!isMissing) return <Sections>{children}</Sections>
    if (!member.isError) return <Skeleton />
    return <LoadFailed error={member.error} onRetry={member.refetch} />
  }
  return (
    <PageContainer title={title} headerStyle={styles.dark} titleStyle={styles.onDark} leftIconStyle={styles.onDark}>
      <LightStatusBar />
      {draw()}
      {!isMissing && bar}
    </PageContainer>
  )
}

/** Continues the dark header behind the page's cards. */
export const DarkBand = ({children}: PropsWithChildren) => <View style={[styles.dark, styles.band]}>{children}</View>
