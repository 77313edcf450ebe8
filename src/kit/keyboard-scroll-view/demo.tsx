/*
 * Puts eight fields into a box only 220 high, so the lower ones must be scrolled to. Each question
 * is also its row's key.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {InputItem} from '@/kit/input-item'
import {KeyboardScrollView} from '.'

const questions = ['姓名', '年龄', '身高', '体重', '血型', '过敏史', '既往病史', '正在服用的药']

export default {
  很多输入框: () => (
    <View style={{height: 220}}>
      <KeyboardScrollView>
        {questions.map((question) => (
          <InputItem key={question}>{question}</InputItem>
        ))}
      </KeyboardScrollView>
    </View>
  ),
} satisfies Demos
