import {UPLOAD_LIMIT_SIZE} from '@/constants/settings'
import {ImagePicker} from '@/kit/image-picker'
import type {GridFile, ImagePickerProps} from '@/kit/image-picker'
import {onUploadError} from './on-upload-error'
import {useUploads} from './use-uploads'
import type {UploadsProps} from './use-uploads'

type GridProps = Omit<ImagePickerProps<GridFile>, 'files' | 'onRemove' | 'onRetry' | 'onError' | 'onBusy'>

/** The pictures of a form. Each is uploaded as soon as it is chosen, and the form holds the addresses. */
export function PictureField({
  value,
  onChange,
  onPending,
  onStored,
  limit = UPLOAD_LIMIT_SIZE,
  ...props
}: GridProps & UploadsProps) {
  const {files, add, remove, retry, setChoosing} = useUploads({value, onChange, onPending, onStored})
  return (
    <ImagePicker
      multiple
      {...props}
      limit={limit}
      files={files}
      onChange={add}
      onRemove={(_, index) => remove(index)}
      onRetry={(_, index) => retry(index)}
      onError={(error) => onUploadError(error, limit)}
      onBusy={setChoosing}
    />
  )
}
