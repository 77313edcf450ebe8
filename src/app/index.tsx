import {Text, View} from 'react-native'

export default function App() {
  return (
    <View>
      <Text>你好</Text>
    </View>
  )
}
