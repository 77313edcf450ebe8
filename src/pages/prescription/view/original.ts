import {postApiImage} from '@/api/trade/prescription-image'

/**
 * Some links point at a service that only the backend can reach. They contain the picture's own address, still encoded.
 */
async function toPicture(link: string) {
  if (!link.includes('getInfo.jpg')) return link
  const answer = await postApiImage({url: link.split('url=')[1] ?? ''})
  return answer?.dataUri
}

/** Pictures that can't be loaded are left out. */
export async function getPictures(links: string[]) {
  const pictures = await Promise.all(links.map((link) => toPicture(link).catch(() => undefined)))
  return pictures.flatMap((url) => (url ? {url} : []))
}
