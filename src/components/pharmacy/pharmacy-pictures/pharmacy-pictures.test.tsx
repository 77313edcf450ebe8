/*
 * Checks the picture field with the real component and a replaced picker, menu and upload. `open`
 * shows the field with state like a form's, `choose` adds one file, and `held` tells what the form
 * would have now.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {postApiMirbFilesUpload} from '@/api/mirb'
import {Modal} from '@/kit/modal'
import {pictures} from '@/platform/pictures'
import {PharmacyPictures} from '.'

jest.mock('@/api/mirb', () => ({postApiMirbFilesUpload: jest.fn()}))
jest.mock('@/kit/action-sheet', () => ({chooseAction: async () => 'album'}))

/**
 * Set in each render of `Field`, so it follows the state after every change.
 */
let held: unknown

function open(props: ComponentProps<typeof PharmacyPictures>) {
  function Field() {
    const [value, setValue] = useState(props.value)
    held = value
    return <PharmacyPictures {...props} value={value} onChange={setValue} />
  }
  render(<Field />)
}

/**
 * The next pick and the next upload must be prepared before the press, which uses them up. The
 * type is `image/png` for every file, so only the name can make a file's type wrong.
 */
async function choose(fileName: string, kilobytes = 1) {
  const fileSize = kilobytes * 1024
  const picked = {uri: `file:///${fileName}`, fileName, type: 'image/png', fileSize}
  jest.spyOn(pictures, 'pick').mockResolvedValueOnce([{...picked, width: 1, height: 1}])
  jest.mocked(postApiMirbFilesUpload).mockResolvedValueOnce({file: `//host/${fileName}`})
  await act(async () => fireEvent.press(screen.getByLabelText('添加图片')))
}

test.each([
  {resType: 'array', start: ['//host/1.png'], two: ['//host/1.png', '//host/2.png'], none: []},
  {resType: 'string', start: '//host/1.png', two: '//host/1.png,//host/2.png', none: ''},
] as const)('with $resType the form gets the pictures in that type', async ({resType, start, two, none}) => {
  open({resType, value: start, maxSelect: 2})
  await choose('2.png')
  expect(held).toEqual(two)
  // Two pictures reach `maxSelect`, so the button for adding one is gone until a picture is
  // deleted.
  expect(screen.queryByLabelText('添加图片')).toBeNull()
  fireEvent.press(screen.getAllByLabelText('删除图片')[0]!)
  fireEvent.press(screen.getByLabelText('删除图片'))
  expect(held).toEqual(none)
  expect(screen.getByLabelText('添加图片')).toBeOnTheScreen()
})

// The default limit is 2 MB: 2 × 1024 = 2048 KB still passes, and 2049 KB doesn't. `JPG` passes
// although the allowed extensions are in lower case.
test.each([
  {name: '1.JPG', size: 2048, refusal: undefined},
  {name: '1.png', size: 2049, refusal: '图片应小于2M,请重新上传'},
  {name: '1.gif', size: 1, refusal: '上传图片类型错误'},
])('the file $name of $size KB is refused with: $refusal', async ({name, size, refusal}) => {
  const tell = jest.spyOn(Modal, 'alert').mockImplementation()
  open({})
  await choose(name, size)
  // Without an alert `lastCall` is `undefined`, which matches the `undefined` refusal of the
  // accepted file.
  expect(tell.mock.lastCall?.[0]?.remark).toBe(refusal)
  expect(held).toEqual(refusal ? undefined : [`//host/${name}`])
})
