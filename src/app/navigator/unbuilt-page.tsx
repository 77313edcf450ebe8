import {useRoute} from '@react-navigation/native'
import type {RouteName} from '@/constants/routes'
import {useLocale} from '@/services/intl'
import {Placeholder} from './placeholder'
import {titles} from './unbuilt-titles'

/** "ASDetail" → "AS Detail" */
const inWords = (name: string) => name.replace(/(.)(?=[A-Z][a-z])/g, '$1 ')

/** The placeholder of any route but a tab. It is loaded like a page, so that the start does without the titles. */
export default function UnbuiltPage() {
  const name = useRoute().name as RouteName
  const locale = useLocale()
  return <Placeholder title={(locale === 'zh-CN' && titles[name]) || inWords(name)} />
}
