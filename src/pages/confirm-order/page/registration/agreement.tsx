/*
 * Finds the promotion rules that a calculated order touches and shows them as links next to one
 * checkbox. `rulesOf` turns the calculation into a list of rules, which `Agreement` takes as its
 * prop. The tick is kept in the slot and not in the component, so code outside can read it too.
 */
import {View} from 'react-native'
import type {AppConfig} from '@/api/mirb'
import type {Calculation} from '@/api/trade/checkout'
import {Touchable} from '@/components/common/touchable'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {useSlot, writeSlot} from '../slot'
import {checkboxStyles, styles} from './style'

const {straightDown, presale, seckill, groupPurchasing} = CAMPAIGN_SUB_TYPE

type ArticleKey = Extract<keyof AppConfig, `${string}Article`>

/** The types of promotion whose rules the buyer must accept, with the articles that hold these rules. */
const rules: Record<string, {title: MessageId; article: ArticleKey} | undefined> = {
  [straightDown]: {title: 'trade.preorder.table.straightRule', article: 'simpleArticle'},
  [presale]: {title: 'trade.preorder.table.presaleRule', article: 'presellArticle'},
  [seckill]: {title: 'trade.preorder.table.flashSaleRule', article: 'seckillArticle'},
  [groupPurchasing]: {title: 'trade.preorder.table.groupRule', article: 'groupPurchasingArticle'},
}

/**
 * Walks from orders through activity orders and line groups down to the lines. A list that is
 * missing at one level counts as empty, so a calculation without orders gives no rules.
 */
export function rulesOf({orderList}: Calculation) {
  const lines = (orderList ?? [])
    .flatMap(({activityOrderList}) => activityOrderList ?? [])
    .flatMap(({orderLineGroups}) => orderLineGroups ?? [])
    .flatMap(({orderLineList}) => orderLineList ?? [])
  // The Set drops repeats only because the table hands out the same object for the same type; a
  // copy made for each line would be listed again. A line whose type is missing or not in the
  // table gives an empty array, which `flatMap` removes.
  return [...new Set(lines.flatMap(({campaignSubType}) => rules[campaignSubType ?? ''] ?? []))]
}

/**
 * In here `rules` is the prop and hides the table of that name.
 */
export function Agreement({rules}: {rules: ReturnType<typeof rulesOf>}) {
  const {agreementChecked} = useSlot()
  const config = useAppConfig()
  const agree = (isAgreed: boolean) => writeSlot({agreementChecked: isAgreed})
  return (
    <View style={styles.agreement}>
      <Checkbox checked={!!agreementChecked} onChange={agree} style={styles.checkbox} styles={checkboxStyles}>
        {t('trade.preorder.table.agreeProtocol')}
      </Checkbox>
      {rules.map(({title, article}, index) => (
        <View key={title} style={styles.rule}>
          {index > 0 && <Text style={styles.separator}>{t('common.separator')}</Text>}
          <Touchable role="link" style={styles.link} onPress={() => navigateToArticle(config[article], t(title))}>
            <Text style={styles.linkText}>{t(title)}</Text>
          </Touchable>
        </View>
      ))}
    </View>
  )
}
