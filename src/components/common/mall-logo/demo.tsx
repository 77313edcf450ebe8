/*
 * Shows the logo and the online mall's title on the primary colour, against which their white mark
 * stands out.
 */
import {View} from 'react-native'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {MallLogo, OnlineMallTitle} from '.'

export default {
  店招: () => (
    <View style={{gap: 12, padding: 12, backgroundColor: themes.$primaryColor}}>
      <MallLogo />
      <OnlineMallTitle />
    </View>
  ),
} satisfies Demos
