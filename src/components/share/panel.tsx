/*
 * Shows the apps that can take what is shared, in a row that scrolls sideways. After mounting it
 * asks the platform for the phone's channels, and `channelsFor` narrows them down to the mode. A
 * press only hands the chosen channel to the caller, which does the sharing.
 */
import {useEffect, useState} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {Copyable} from '@/components/common/copyable'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {social} from '@/platform/social'
import type {ShareChannel} from '@/platform/social/types'
import {t} from '@/services/intl'
import {channelsFor} from './channels'
import type {Channel, Shared} from './channels'
import {styles} from './style'

type Props = PropsWithChildren<{
  mode: Shared
  title?: string
  /** Stands below the title. */
  hint?: string | undefined
  /**
   * Marks the whole panel as busy for screen readers, but changes the style of the row only.
   */
  isBusy?: boolean
  onPress: (channel: Channel) => void
  /** Replaces the apps if the phone has none that takes what is shared. */
  withoutApps?: ReactNode
}>

/** `children` are further ways to share, which follow the apps. */
export function SharePanel({mode, title, hint, isBusy, onPress, withoutApps, children}: Props) {
  // Undefined until the platform answers. Until then the row stays empty, `children` included, so
  // the apps don't push them aside when they appear.
  const [known, setKnown] = useState<ShareChannel[]>()
  useEffect(() => {
    // A failure counts as a phone without apps, so the row shows `withoutApps` and `children`
    // instead of staying empty.
    social.getShareChannels().then(setKnown, () => setKnown([]))
  }, [])
  // Worked out on each render, so a new `mode` changes the apps without asking the platform again.
  const apps = known && channelsFor(mode, known)
  return (
    <View aria-busy={isBusy} style={[styles.panel, !!title && styles.titledPanel]}>
      {!!title && (
        <Text role="heading" style={styles.panelTitle}>
          {title}
        </Text>
      )}
      {!!hint && <Text style={styles.panelHint}>{hint}</Text>}
      <SideScroller
        style={[!!title && styles.titledChannels, isBusy && styles.busy]}
        contentContainerStyle={styles.channels}
      >
        {apps && (
          <>
            {apps.length === 0 && withoutApps}
            {apps.map((channel) => (
              <Touchable key={channel.channel} style={styles.channel} onPress={() => onPress(channel)}>
                <PanelEntry icon={channel.icon} text={t(channel.title)} />
              </Touchable>
            ))}
            {children}
          </>
        )}
      </SideScroller>
    </View>
  )
}

/**
 * Returns a fragment, so the icon and the text become direct children of the element that takes
 * the press and follow its layout.
 */
export const PanelEntry = ({icon, text}: {icon: IconType; text: string}) => (
  <>
    <Icon type={icon} size={48} />
    <Text style={styles.channelText}>{text}</Text>
  </>
)

/**
 * `Copyable` takes the place of the `Touchable` around an app, with the same style, so the entry
 * lines up with the apps.
 */
export const CopyLink = ({link}: {link: string}) => (
  <Copyable text={link} locale={{copied: t('article.share.copied')}} style={styles.channel}>
    <PanelEntry icon="copy-link" text={t('article.share.copyLink')} />
  </Copyable>
)
