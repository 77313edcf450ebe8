/*
 * Uses the place from usePlace to show the list, one component's page or only its states. While a
 * component is open the list is hidden, not unmounted, so its search text survives.
 */
import {Activity} from 'react'
import {View} from 'react-native'
import {ComponentPage} from './component-page'
import {components} from './demos'
import {List} from './list'
import {usePlace} from './place'
import {States} from './states'
import {styles} from './style'

export function Gallery() {
  const [{component: name, language}, go] = usePlace()
  const component = components.find((one) => one.name === name)
  // A frame's address has both parts and ends here, without the list and the header.
  if (component && language) return <States component={component} language={language} />
  return (
    <View style={styles.page}>
      <Activity mode={component ? 'hidden' : 'visible'}>
        <List sought={name} onOpen={(opened) => go({component: opened})} />
      </Activity>
      {component && <ComponentPage key={name} component={component} onBack={() => go({})} />}
    </View>
  )
}
