import {View} from 'react-native'
import type {Picture} from '@/design/engine/types'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {pictureUrl} from '@/utils/picture-url'
import {BADGE, styles} from './style'

export interface BadgeSettings {
  /** The text colour of the app's own badges. */
  hbColor?: string
  /** The operator's badges are used only if all four are set. The fourth is for all later ranks too. */
  rankingIconOne?: Picture
  rankingIconTwo?: Picture
  rankingIconThree?: Picture
  rankingIconFour?: Picture
}

/** A ribbon that ends in two points, with a darker hem. */
const ribbon = (face: string, hem: string) => [
  {d: 'M0 0h20v30.6q0 1.6-1.5 1.1L10 28.6 1.5 31.7Q0 32.2 0 30.6z', fill: hem},
  {d: 'M0 0h20v30.2L10 26.6 0 30.2z', fill: face},
]

const RIBBONS = [
  ribbon('#F0483E', '#C22F27'),
  ribbon('#F57F17', '#C9630A'),
  ribbon('#DDA10E', '#B07D05'),
  ribbon('#8E9BA8', '#6F7C89'),
]

/** The badge of a row. `ranking` is the row's index. */
export function RankingIcon({ranking, hbColor, ...settings}: BadgeSettings & {ranking: number}) {
  const kind = Math.min(ranking, 3)
  const own = [settings.rankingIconOne, settings.rankingIconTwo, settings.rankingIconThree, settings.rankingIconFour]
  const words = [styles.badgeText, !!hbColor && {color: hbColor}]
  return (
    <View accessible role="img" aria-label={`Top ${ranking + 1}`} style={styles.badge}>
      {own.every((picture) => picture?.src) ? (
        <Image source={{uri: pictureUrl({src: own[kind]?.src, ...BADGE})}} style={BADGE} />
      ) : (
        <>
          <Vector viewBox="0 0 20 32" paths={RIBBONS[kind]} style={BADGE} />
          <View style={styles.badgeWords}>
            <Text style={words}>Top</Text>
            <Text style={[words, styles.rank]}>{ranking + 1}</Text>
          </View>
        </>
      )}
    </View>
  )
}
