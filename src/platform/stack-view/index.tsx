export {NativeStackView as StackView} from '@react-navigation/native-stack'
