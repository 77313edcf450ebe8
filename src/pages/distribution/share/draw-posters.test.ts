/*
 * Checks what drawPosters sends to the mocked poster request, and which answers it refuses.
 */
import {getShareItemImageMini} from '@/api/share-posters'
import {drawPosters} from './draw-posters'

jest.mock('@/api/share-posters')
const draw = jest.mocked(getShareItemImageMini)

const link = 'https://a.example/items/3/12?dId=7'
/**
 * The price is plain text here but is expected as "1,039.90", so the formatting on the way is
 * covered too.
 */
const request = {item: {title: '口罩', price: '1039.9', qrUrl: link}, pictures: ['a', 'b']}

test.each([
  {of: 'the mini program', sunCodeUrl: 'code.png', sends: {qrUrl: 'code.png', isSunCode: true}},
  {of: 'the link', sunCodeUrl: null, sends: {qrUrl: link, isSunCode: false}},
  {of: 'nothing', sunCodeUrl: 'code.png', hasNoCode: true, sends: {qrUrl: '', hideQrUrl: true}},
])('posters get the code of $of', async ({of, sends, ...code}) => {
  draw.mockResolvedValue(['1', '2'])
  expect(await drawPosters({...request, ...code})).toEqual(['1', '2'])
  expect(draw).toHaveBeenLastCalledWith(expect.objectContaining({...sends, price: '1,039.90', images: ['a', 'b']}))
})

// Two pictures need two posters. One too few, an empty one and no answer at all must each reject,
// so that no picture is silently lost.
test.each([[['1']], [['1', '']], [null]])('the answer %j for two pictures is an error', async (answer) => {
  draw.mockResolvedValue(answer)
  await expect(drawPosters({...request, sunCodeUrl: null})).rejects.toMatchObject({code: 'posterMissing'})
})
