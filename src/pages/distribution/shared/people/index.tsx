/*
 * Lays out a card with a picture, a name of up to two lines and an optional `action` at the end of
 * the head. The name takes the free width, which pushes `action` to the edge.
 */
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {Avatar} from '@/components/common/avatar'
import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {styles} from './style'

type Props = PropsWithChildren<{
  picture?: string | null | undefined
  name: string
  action?: ReactNode
}>

/** A person in one of the distributor's lists. The children are `InfoRow`s. */
export const PersonCard = ({picture, name, action, children}: Props) => (
  <Section>
    <View style={styles.head}>
      <Avatar size={40} src={picture} />
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {action}
    </View>
    {children}
  </Section>
)
