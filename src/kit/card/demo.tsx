/*
 * Shows the card with all of its parts, with a long title, with elements in place of strings, and
 * in the column type. The record maps demo names to render functions, and satisfies checks it
 * against Demos.
 */
import {View} from 'react-native'
import {KitAvatar} from '@/kit/avatar'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {KitCard} from '.'

const SHOP = '/sandbox/pictures/shop/1.svg'
const body = <Text>满 199 元减 20 元，处方药和医疗器械除外。</Text>

export default {
  全部: () => (
    <KitCard>
      <KitCard.Header title="安心大药房" thumb={SHOP} extra="营业中" />
      <KitCard.Body>{body}</KitCard.Body>
      <KitCard.Footer content="距您 1.2 公里" extra="08:00–22:00" />
    </KitCard>
  ),
  很长的标题: () => (
    <KitCard>
      <KitCard.Header title="安心大药房（人民广场地铁站二号出口旗舰店）" thumb={SHOP} extra="支持医保" />
      <KitCard.Body>{body}</KitCard.Body>
    </KitCard>
  ),
  放入元素: () => (
    <KitCard>
      <KitCard.Header
        title="王药师"
        thumb={<KitAvatar size="sm" text="王" style={{marginRight: 8}} />}
        extra={<KitIcon name="right" />}
      />
      <KitCard.Body>{body}</KitCard.Body>
    </KitCard>
  ),
  // The negative margins make the card 12 wider than its parent on both sides.
  通栏: () => (
    <View style={{marginHorizontal: -12}}>
      <KitCard type="column">{body}</KitCard>
    </View>
  ),
} satisfies Demos
