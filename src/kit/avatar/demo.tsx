/*
 * Shows the avatar's variants for the demo list. Most entries come from `sizes`, which draws the
 * same props once at each named size.
 */
import type {Demos} from '@/kit/demo'
import {Flex} from '@/kit/flex'
import {KitAvatar} from '.'
import type {KitAvatarProps} from '.'

const PERSON = '/sandbox/pictures/avatar/3.svg'
const SHOP = '/sandbox/pictures/shop/1.svg'
const STAND_IN = require('@/images/not-found.webp')

/**
 * `size` comes after the spread, so it replaces any size among the props.
 */
const sizes = (props: KitAvatarProps) => () => (
  <Flex justify="between">
    {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
      <KitAvatar key={size} {...props} size={size} />
    ))}
  </Flex>
)

export default {
  图片: sizes({src: PERSON}),
  方形: sizes({src: SHOP, shape: 'square'}),
  单字: sizes({text: '林', backgroundColor: '#31B7AA'}),
  两个字: sizes({text: '小林'}),
  字母: sizes({text: 'XL', backgroundColor: '#5E57B4'}),
  图标: sizes({icon: 'store'}),
  // The font size counts here because the size is a number.
  自定大小: () => <KitAvatar size={96} fontSize={40} text="小林" />,
  加载失败: () => <KitAvatar src="/no/such/picture.png" defaultSource={STAND_IN} />,
  // This gives a circle of size `lg` with an empty text on the ground colour.
  什么都没有: () => <KitAvatar />,
} satisfies Demos
