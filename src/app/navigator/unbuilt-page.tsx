/*
 * Serves many routes with one component, which takes its title from the route's name. In Chinese,
 * MerchantAudit becomes "入驻审核"; in other languages, or without an entry in `titles`, the name is
 * split into words: "Merchant Audit".
 */
import {useRoute} from '@react-navigation/native'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import type {RouteName} from '@/constants/routes'
import {t, useLocale} from '@/services/intl'
import {titles} from './unbuilt-titles'

/** "ASDetail" → "AS Detail" */
const inWords = (name: string) => name.replace(/(.)(?=[A-Z][a-z])/g, '$1 ')

/** Stands for a page that is not built yet. */
export default function UnbuiltPage() {
  const name = useRoute().name as RouteName
  const locale = useLocale()
  return (
    <PageContainer title={(locale === 'zh-CN' && titles[name]) || inWords(name)}>
      <NoData text={t('common.page.notBuilt')} />
    </PageContainer>
  )
}
