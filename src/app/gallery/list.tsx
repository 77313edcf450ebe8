/*
 * Lists the gallery's components by room, narrowed by a search text, between the panels for the
 * sandbox and the phone. A press on a row hands the component's name to onOpen, and the owner
 * decides what to show.
 */
import {useState} from 'react'
import {Pressable, ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {KitIcon} from '@/kit/icon'
import {Text, TextInput} from '@/kit/text'
import {components} from './demos'
import {PhonePanel} from './phone-panel'
import {SandboxPanel} from './sandbox-panel'
import {styles} from './style'

/**
 * The cards appear in this order. Each room is the name of a folder that the components' files are
 * found in, so a new folder needs an entry here to be listed.
 */
const ROOMS = [
  {room: 'kit', title: '基础组件'},
  {room: 'components', title: '业务组件'},
  {room: 'design', title: '装修组件'},
]

interface Props {
  sought?: string
  onOpen: (name: string) => void
}

export function List({sought = '', onOpen}: Props) {
  const {top, bottom} = useSafeAreaInsets()
  // The sought name only fills the box at first. An address with an unknown component, such as
  // "toas", therefore opens the list with that text already searched for.
  const [text, setText] = useState(sought)
  // Case and outer spaces in the typed text don't matter: " Toast " finds "toast". The text may
  // match any part of the name, so "line" finds "order/line".
  const found = components.filter(({name}) => name.includes(text.trim().toLowerCase()))
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, {paddingTop: top + 16, paddingBottom: bottom + 24}]}
    >
      <Text style={styles.pageTitle} role="heading" aria-level={1}>
        组件库
      </Text>
      <SandboxPanel />
      <TextInput
        style={styles.search}
        aria-label="搜索组件"
        placeholder="搜索组件"
        placeholderTextColor="#6E6E6E"
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        onChangeText={setText}
      />
      {ROOMS.map(({room, title}) => {
        const rows = found.filter((component) => component.room === room)
        // A room without a match loses its title too.
        if (!rows.length) return null
        return (
          <View key={room} style={styles.card}>
            <Text style={styles.roomTitle} role="heading">
              {title}
            </Text>
            {rows.map(({name}) => (
              <Pressable
                key={name}
                role="link"
                style={({pressed}) => [styles.row, pressed && styles.pressed]}
                onPress={() => onOpen(name)}
              >
                <Text style={styles.rowText}>{name}</Text>
                <KitIcon name="right" />
              </Pressable>
            ))}
          </View>
        )
      })}
      {!found.length && <Text style={styles.nothing}>没有找到“{text.trim()}”</Text>}
      <PhonePanel />
    </ScrollView>
  )
}
