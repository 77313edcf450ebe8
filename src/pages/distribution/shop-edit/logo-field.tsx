/*
 * A form row that stores a picked logo at once and gives the form its address. Picking sets
 * `isChoosing`, uploading sets `isStoring`, and either of them is reported through `onPending`, so
 * that the form can refuse to be sent too early. The saved logo changes only when the form itself
 * is saved.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {View} from 'react-native'
import {identity} from 'es-toolkit/function/identity'
import {RequestError} from '@/api/request'
import {Avatar} from '@/components/common/avatar'
import {onUploadError} from '@/components/common/picture-field/on-upload-error'
import {uploadPictures} from '@/components/common/picture-field/upload-pictures'
import type {RowOwner} from '@/components/common/form-section/opener'
import {Arrow} from '@/components/common/section/arrow'
import {useSendLast} from '@/hooks/use-send-once'
import {Upload} from '@/kit/image-picker'
import type {PickedFile} from '@/kit/image-picker'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * Used both as the limit and in the message about a file that is too large.
 */
const MAX_MEGABYTES = 1

interface Props extends Pick<RowOwner, 'row'> {
  value?: string | null
  onChange?: (address: string | undefined) => void
  /** Tells whether a chosen picture isn't stored yet. A form that is sent during that time would lack it. */
  onPending: (isPending: boolean) => void
}

export function LogoField({value, onChange, onPending, row}: Props) {
  // Kept in a ref because the clean-up below must reach the latest upload, and a new controller
  // needn't cause a render.
  const upload = useRef<AbortController>(null)
  // Leaving the page ends an upload that is still running.
  useEffect(() => () => upload.current?.abort(), [])
  const [isChoosing, setChoosing] = useState(false)
  const [store, isStoring] = useSendLast(identity, async (files: PickedFile[]) => {
    // Each upload gets its own controller, since an aborted one can't be used again.
    upload.current = new AbortController()
    try {
      const [address] = await uploadPictures(files, upload.current.signal)
      // Reached only after a successful upload. After a failure the form keeps the address it had.
      onChange?.(address)
    } catch (error) {
      // For a failed request, the request layer has shown a message already.
      if (!(error instanceof RequestError)) Toast.fail(t('common.helper.uploadFail'))
    }
  })
  // Covers the whole time from picking to the stored address, not just the upload.
  const isPending = isChoosing || isStoring
  // An effect event calls the newest `onPending` without making it a dependency; a parent that
  // passes a new function on each render doesn't set off the effect.
  const tellPending = useEffectEvent(() => onPending(isPending))
  // Also runs on mount, so the form hears `false` at the start.
  useEffect(tellPending, [isPending])
  return (
    <Upload
      mediaType="photo"
      limit={MAX_MEGABYTES}
      aria-label={t('distribution.shopEdit.shopAvatar')}
      onUpload={store}
      onError={(error) => onUploadError(error, MAX_MEGABYTES)}
      onBusy={setChoosing}
    >
      {row(
        <View style={styles.logo}>
          {isPending && <Loading size={20} />}
          <Avatar src={value} size={40} shape="square" borderRadius={8} />
          <Arrow />
        </View>,
      )}
    </Upload>
  )
}
