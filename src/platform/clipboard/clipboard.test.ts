import {setStringAsync} from 'expo-clipboard'
import {copyText} from '.'

jest.mock('expo-clipboard', () => ({setStringAsync: jest.fn()}))

test('copying fails if the text did not reach the clipboard', async () => {
  jest.mocked(setStringAsync).mockResolvedValueOnce(true)
  await copyText('6901234567892')
  jest.mocked(setStringAsync).mockResolvedValueOnce(false)
  await expect(copyText('6901234567892')).rejects.toMatchObject({reason: 'failed'})
})
