/*
 * Draws one question as a popup: its title, an optional picture and text, an input for each field
 * and a button for each choice. What people type stays in this component's state, keyed by field
 * name, until a choice passes it to `onAnswer` together with that choice's value. Closing the
 * modal and pressing the last button both answer null, which drops the typed values.
 */
import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Button} from '@/kit/button'
import {Image} from '@/kit/image'
import {Modal} from '@/kit/modal'
import {Text, TextInput} from '@/kit/text'
import type {Question, Reply} from '@/platform/ask-person'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  question: Question
  isOpen: boolean
  onAnswer: (reply: Reply | null) => void
}

export default function Sheet({question: {title, picture, text, fields = [], choices}, isOpen, onAnswer}: Props) {
  const {bottom} = useSafeAreaInsets()
  // The initializer runs at the first mount only, so another question needs a fresh mount to get
  // its own values. A field {name: 'code', value: ''} starts as {code: ''}.
  const [values, setValues] = useState(() => Object.fromEntries(fields.map(({name, value}) => [name, value])))
  // Submitting from the keyboard comes here too, with the first choice, so a question with fields
  // needs at least one choice.
  const choose = (choice: string) => onAnswer({choice, fields: values})
  return (
    <Modal popup visible={isOpen} title={title} onClose={() => onAnswer(null)} style={styles.sheet}>
      <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + 16}]}>
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        {!!picture && <Image source={{uri: picture}} style={styles.picture} />}
        {!!text && <Text style={styles.text}>{text}</Text>}
        {fields.map(({name, label, value: given}, index) => (
          <View key={name}>
            <Text style={styles.label}>{label}</Text>
            <TextInput
              style={styles.field}
              aria-label={label}
              autoFocus={!index && !given} // A field that is filled in already mostly needs no change.
              value={values[name]}
              onSubmitEditing={() => choose(choices[0]!.value)}
              onChangeText={(value) => setValues((now) => ({...now, [name]: value}))}
            />
          </View>
        ))}
        {choices.map(({value, label}, index) => (
          <Button key={value} capsule size="large" type={index ? 'default' : 'primary'} onPress={() => choose(value)}>
            {label}
          </Button>
        ))}
        <Button capsule size="large" onPress={() => onAnswer(null)}>
          {t('common.modal.closeBtn')}
        </Button>
      </ScrollView>
    </Modal>
  )
}
