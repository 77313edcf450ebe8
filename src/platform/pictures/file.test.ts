/*
 * Checks `toFormPart` against React Native's real form class, because the part is a plain object
 * that is only typed as a Blob.
 */
import {toFormPart} from './file'

const FormData = jest.requireActual('react-native/Libraries/Network/FormData').default

test("a phone's form tells the address, name and type of a picked file", async () => {
  const form = new FormData()
  form.append('file', await toFormPart({uri: 'file:///picked.png', name: 'box.png', type: 'image/png'}))
  const headers = {'content-disposition': 'form-data; name="file"; filename="box.png"', 'content-type': 'image/png'}
  expect(form.getParts()).toEqual([expect.objectContaining({uri: 'file:///picked.png', headers})])
})
