/*
 * Draws a place's number, with a medal behind it for the first three.
 */
import {View} from 'react-native'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {styles} from './style'

/**
 * Later paths cover earlier ones: the coin of radius 7 lies on the rim of radius 9 and leaves a
 * ring.
 */
const medal = (coin: string, rim: string) => [
  {d: 'M5 0h6l3 8-5 3z', fill: '#E0574B'},
  {d: 'M19 0h-6l-3 8 5 3z', fill: '#C2402F'},
  {d: 'M12 6a9 9 0 1 0 0 18 9 9 0 0 0 0-18z', fill: rim},
  {d: 'M12 8a7 7 0 1 0 0 14 7 7 0 0 0 0-14z', fill: coin},
]

/**
 * Place 1 takes index 0, so places must start at 1.
 */
const MEDALS = [medal('#FFD95A', '#E5A50A'), medal('#E3E8EE', '#9AA7B4'), medal('#F0BE92', '#B8743A')]

export const Place = ({place}: {place: number}) => (
  <View style={styles.place}>
    {place <= MEDALS.length && <Vector viewBox="0 0 24 24" paths={MEDALS[place - 1]!} style={styles.medal} />}
    <Text style={[styles.placeText, place <= MEDALS.length && styles.medalText]}>{place}</Text>
  </View>
)
