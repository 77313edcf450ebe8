/*
 * Shows a host nested in a framed view: the dark layer fills the frame and not the whole screen,
 * because a portal draws in the nearest host around it.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Portal} from '.'

/**
 * Setting `isOpen` to false unmounts the portal, and that removes its layer from the host.
 */
function Inner() {
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.frame}>
      <Portal.Host>
        <Button onPress={() => setOpen(true)}>打开</Button>
        {isOpen && (
          <Portal>
            <View style={styles.layer}>
              <Text style={styles.text}>这一层不会超出虚线框</Text>
              <Button onPress={() => setOpen(false)}>关闭</Button>
            </View>
          </Portal>
        )}
      </Portal.Host>
    </View>
  )
}

export default {局部的层: Inner} satisfies Demos

/**
 * `flex: 1` on `layer` fills the host's own layer view, which is pinned to all four edges of the
 * frame.
 */
const styles = StyleSheet.create({
  frame: {height: 160, borderWidth: 1, borderStyle: 'dashed', borderColor: '#A1A1A1'},
  layer: {flex: 1, justifyContent: 'center', gap: 12, padding: 12, backgroundColor: 'rgba(0, 0, 0, .7)'},
  text: {color: '#fff', textAlign: 'center'},
})
