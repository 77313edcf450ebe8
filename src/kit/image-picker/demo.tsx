/*
 * Shows the picture grid in its different states, and the upload button on its own. Nothing is
 * sent anywhere: picked files go straight into the state of the demo, and errors appear as toasts.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {ImagePicker, Upload} from '.'
import type {GridFile, ImagePickerProps} from '.'

const picture = (id: number): GridFile => ({url: `/sandbox/pictures/product/box-${id}.svg`})
const photo = {url: '/sandbox/pictures/poster/门店%20人民广场店.svg'}

/**
 * Returns a new component for each demo, so that each keeps its own files. `props` can't replace
 * `files` or the handlers, because these are set after it.
 */
const grid = (start: GridFile[], props: Partial<ImagePickerProps<GridFile>> = {}) =>
  function GridDemo() {
    const [files, setFiles] = useState(start)
    return (
      <ImagePicker
        multiple
        {...props}
        files={files}
        onChange={(picked) => setFiles([...files, ...picked.map(({uri}) => ({url: uri}))])}
        onRemove={setFiles}
        onRetry={(_, index) => setFiles(files.map((file, at) => (at === index ? {url: file.url} : file)))}
        onError={({message}) => void Toast.info(message)}
      />
    )
  }

export default {
  空: grid([]),
  几张: grid([picture(1), photo, picture(3)]),
  上传中和失败: grid([picture(1), {...photo, status: 'uploading'}, {...picture(3), status: 'failed'}]),
  每行三张: grid([picture(1), photo], {rowNum: 3, styles: {image: {width: 96}, uploadIconWrap: {width: 96}}}),
  已满: grid(Array.from({length: 9}, (_, id) => picture(id))),
  只能看: grid([picture(1), photo], {uploadable: false, disableRemove: true}),
  // `Upload` adds its press handler to the `Button` itself, but wraps other content, such as the
  // `Text` below, in a `Pressable`.
  单独的按钮: () => (
    <Upload
      limit={1}
      onUpload={([file]) => void Toast.info(file!.name)}
      onError={({message}) => void Toast.info(message)}
    >
      <Button type="primary">选择不超过 1M 的文件</Button>
    </Upload>
  ),
  // With a single source the person isn't asked to choose one.
  只拍照: () => (
    <Upload sourceType={['camera']} onUpload={([file]) => void Toast.info(file!.name)}>
      <Text>拍照</Text>
    </Upload>
  ),
} satisfies Demos
