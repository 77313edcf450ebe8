/*
 * Shows avatars in the five named sizes, for a person, a shop, an empty address and a picture that
 * can't load.
 */
import type {ComponentProps} from 'react'
import type {Demos} from '@/kit/demo'
import {Flex} from '@/kit/flex'
import {Avatar} from '.'

const PERSON = '/sandbox/pictures/avatar/3.svg'
const SHOP = '/sandbox/pictures/shop/1.svg'

/**
 * Returns a component for one demo. `size` stands after the spread, so it replaces a size in
 * `props`.
 */
const sizes = (props: ComponentProps<typeof Avatar>) => () => (
  <Flex justify="between">
    {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
      <Avatar key={size} {...props} size={size} />
    ))}
  </Flex>
)

export default {
  有头像: sizes({src: PERSON}),
  没有头像: sizes({src: ''}),
  店铺: sizes({src: SHOP, shape: 'square', borderRadius: 8}),
  加载失败: sizes({src: '/no/such/picture.png'}),
} satisfies Demos
