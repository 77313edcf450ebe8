/*
 * Shows a new version with its release notes and a button that passes its address to the
 * platform's update function. `onDecline` alone decides whether people can get out: without it,
 * the button for later is missing and a press on the overlay has no handler. The dialog keeps no
 * state, so its owner has to hide it through `visible`.
 */
import {Image, ScrollView, View} from 'react-native'
import {Button} from '@/kit/button'
import {Overlay} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {gotAppUpdatePagerDefault} from '@/platform/app-update'
import {t} from '@/services/intl'
import type {NewVersion} from './rule'
import {styles} from './style'

interface Props {
  visible: boolean
  version: NewVersion
  /** Missing if the update is forced. */
  onDecline?: (() => void) | undefined
}

export function UpdateDialog({visible, version, onDecline}: Props) {
  const {num, desc, officialUrl = ''} = version
  // The separator is a slash and an n, not a line break: '修复问题/n更快' gives two lines. Notes that
  // are missing or not a text give no lines.
  const notes = typeof desc === 'string' ? desc.split('/n') : []
  // This is also the overlay's label, so '2.1.0' is both read out and shown as V2.1.0.
  const title = t('common.appUpdate.entrance') + `V${num}`

  const update = () => gotAppUpdatePagerDefault({downloadUrl: officialUrl, isJumpToBrowser: true})

  return (
    <Overlay portal={false} visible={visible} label={title} style={styles.centred} onPress={onDecline}>
      <View style={styles.card}>
        <Image source={require('@/images/new-version.webp')} style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <ScrollView style={styles.notes}>
          {notes.map((line, index) => (
            <Text key={index} style={styles.line}>
              {line}
            </Text>
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          {onDecline && (
            <Button type="secondary" size="large" capsule style={styles.button} onPress={onDecline}>
              {t('common.appUpdate.later')}
            </Button>
          )}
          {/* The dialog stays open, for people who come back without having installed the new version. */}
          <Button type="primary" size="large" capsule style={styles.button} onPress={update}>
            {t('common.appUpdate.now')}
          </Button>
        </View>
      </View>
    </Overlay>
  )
}
