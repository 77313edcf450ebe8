/*
 * Lays out the item's facts as titled tables, one row for each fact that may be shown.
 */
import {View} from 'react-native'
import type {AttributeGroup} from '@/api/item/product'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {factTablesOf} from './blocks'
import {styles} from './style'

/**
 * `null` is turned into an empty list here, because the default parameter of `factTablesOf` covers
 * only `undefined`. Rows are keyed by position, so a name may occur twice.
 */
export const FactTables = ({groups}: {groups: readonly AttributeGroup[] | null | undefined}) => (
  <View style={styles.tables}>
    {factTablesOf(groups ?? []).map(({title, facts}) => (
      <View key={title} style={styles.table}>
        <Text role="heading" style={styles.tableTitle}>
          {t(title)}
        </Text>
        {facts.map(({attrKey, attrVal}, index) => (
          <View key={index} style={styles.fact}>
            <Text style={styles.factName}>{attrKey}</Text>
            <Text style={styles.factValue}>{attrVal}</Text>
          </View>
        ))}
      </View>
    ))}
  </View>
)
