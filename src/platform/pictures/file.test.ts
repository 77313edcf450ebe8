import {File, Paths} from 'expo-file-system'
import {toFormPart} from './file'

// Expo's function that writes a form's body on phones. `require` keeps Expo's sources out of the type check.
const {convertFormDataAsync} = jest.requireActual('expo/src/winter/fetch/convertFormData')

test("the phone's fetch sends a picked file with its name, type and content", async () => {
  const file = new File(Paths.cache, 'picked.png')
  file.write('the picture')
  const part = await toFormPart({uri: file.uri, name: 'box.png', type: 'image/png'})
  const {body} = await convertFormDataAsync({entries: () => [['file', part]]})
  expect(new TextDecoder().decode(body)).toMatch('filename="box.png"\r\ncontent-type: image/png\r\n\r\nthe picture\r\n')
})
