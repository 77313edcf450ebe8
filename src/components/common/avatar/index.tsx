/*
 * Wraps `KitAvatar` with a default picture and an address made for the size at which the picture
 * is drawn.
 */
import {memo} from 'react'
import {KitAvatar} from '@/kit/avatar'
import type {KitAvatarProps} from '@/kit/avatar'
import {ThemeManager} from '@/kit/theme'
import {pictureUrl} from '@/utils/picture-url'

const DEFAULT_AVATAR = require('@/images/default-avatar.webp')

interface AvatarProps extends Omit<KitAvatarProps, 'src'> {
  src?: string | null
}

export const Avatar = memo(function Avatar({src, defaultSource = DEFAULT_AVATAR, ...props}: AvatarProps) {
  const {size = 'lg'} = props
  // A number is used as it is. A name is looked up in the theme, as `avatar_size_lg`, with 72 as
  // the fallback. Null, undefined and an empty `src` skip the address and use the default picture.
  const drawn = typeof size === 'number' ? size : (ThemeManager.get(`avatar_size_${size}`, 72) as number)
  return (
    <KitAvatar
      resizeMode="contain"
      {...props}
      src={src ? {uri: pictureUrl({src, width: drawn, height: drawn})} : DEFAULT_AVATAR}
      defaultSource={defaultSource}
    />
  )
})
