/*
 * Shows the `playDescription` from the gather parameters as a band with a single line of text, and
 * takes no space if that text is missing or empty.
 */
import {View} from 'react-native'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'
import {useGatherParams} from './params'

const styles = createStyle({
  band: {paddingVertical: 8, paddingHorizontal: '$pageMargin', backgroundColor: '$badgeYellowBackground'},
  text: {fontSize: 12, lineHeight: 18, color: '#A85A00'},
})

export function CampaignBand() {
  const {playDescription} = useGatherParams()
  if (!playDescription) return null
  return (
    <View style={styles.band}>
      <Text numberOfLines={1} style={styles.text}>
        {playDescription}
      </Text>
    </View>
  )
}
