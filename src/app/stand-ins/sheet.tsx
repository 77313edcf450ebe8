import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Press} from '../press'
import {Modal} from '@/kit/modal'
import {Text, TextInput} from '@/kit/text'
import type {Question, Reply} from '@/platform/ask-person'
import {styles} from './style'

interface Props {
  question: Question
  isOpen: boolean
  onAnswer: (reply: Reply | null) => void
}

export function Sheet({question: {title, text, fields = [], choices}, isOpen, onAnswer}: Props) {
  const {bottom} = useSafeAreaInsets()
  const [values, setValues] = useState(() => Object.fromEntries(fields.map(({name, value}) => [name, value])))
  return (
    <Modal popup visible={isOpen} title={title} onClose={() => onAnswer(null)} style={styles.sheet}>
      <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + 16}]}>
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        {!!text && <Text style={styles.text}>{text}</Text>}
        {fields.map(({name, label}) => (
          <View key={name}>
            <Text style={styles.label}>{label}</Text>
            <TextInput
              style={styles.field}
              aria-label={label}
              value={values[name]}
              onChangeText={(value) => setValues((now) => ({...now, [name]: value}))}
            />
          </View>
        ))}
        {choices.map(({value, label}, index) => (
          <Press
            key={value}
            title={label}
            isMain={index === 0}
            onPress={() => onAnswer({choice: value, fields: values})}
          />
        ))}
        <Press title="关闭" onPress={() => onAnswer(null)} />
      </ScrollView>
    </Modal>
  )
}
