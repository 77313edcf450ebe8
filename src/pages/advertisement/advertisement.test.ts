import {screen} from '@testing-library/react-native'
import {files} from '@/platform/files'
import {storage} from '@/platform/storage'
import {openPage, press} from '@/testing/open-page'

const IMAGE = 'https://mall.example.com/spring.png'
const NOWHERE = {name: 'Advertisement'}

test.each([
  {link: 'https://mall.example.com/items/301/10701#top', opens: {name: 'ItemDetail', params: {shopItemId: '10701'}}},
  {link: '//mall.example.com/buyer/index ', opens: {name: 'UserCenter'}},
  ...['https://m.mall.example.com/mactivity/spring?id=1#a', '//spring.mall.example.com'].map((path) => ({
    link: path,
    opens: {name: 'Activity', params: {path}},
  })),
  ...[
    'other.example/?from=mall.example.com',
    'https://other.example/mall.example.com?from=mall.example.com#mall.example.com',
    'https://mall.example.com@other.example/',
    'https://m.mall.example.com:443@other.example/',
    'https://m.mall.example.com\\@other.example/',
    'https://mall.example.com.other.example/',
    'https://othermall.example.com/',
    'javascript:alert("//mall.example.com/")',
  ].map((link) => ({link, opens: NOWHERE})),
])('a press on the advertisement with the link $link opens $opens.name', async ({link, opens}) => {
  jest.spyOn(files, 'getUri').mockResolvedValue('file:///spring.png')
  const {shown} = await openPage('Advertisement', undefined, {
    before: () =>
      storage.setMultiple([
        ['FILE_MANAGER_STORAGE_KEY', JSON.stringify({[IMAGE]: {hash: '', path: 'spring.png'}})],
        ['advertisement', JSON.stringify({startUpImage: IMAGE, startUpURL: link})],
      ]),
  })
  await press(screen.getByRole('link', {name: '查看活动'}))
  expect(shown()).toMatchObject(opens)
})
