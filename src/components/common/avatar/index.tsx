import {memo} from 'react'
import {KitAvatar} from '@/kit/avatar'
import type {KitAvatarProps} from '@/kit/avatar'
import {ThemeManager} from '@/kit/theme'
import {cdnPath} from '@/utils/picture-url'

const NOBODY = require('@/images/default-avatar.webp')

interface AvatarProps extends Omit<KitAvatarProps, 'src'> {
  src?: string | null
  /** The size in which the picture is asked for, where `styles` draw it in another than `size`. */
  width?: number
  height?: number
}

/** A user or a shop. Who has no picture gets the app's own. */
export const Avatar = memo(function Avatar({src, width, height, defaultSource = NOBODY, ...props}: AvatarProps) {
  const {size = 'lg'} = props
  const drawn = typeof size === 'number' ? size : (ThemeManager.get(`avatar_size_${size}`, 72) as number)
  return (
    <KitAvatar
      resizeMode="contain"
      {...props}
      src={src ? {uri: cdnPath({src, width: width ?? drawn, height: height ?? drawn})} : NOBODY}
      defaultSource={defaultSource}
    />
  )
})
