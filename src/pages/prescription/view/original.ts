import {postApiImage} from '@/api/trade/prescription-image'

/** Some links lead to a service that only the backend may ask. They carry the picture's own address, still encoded. */
async function toPicture(link: string) {
  if (!link.includes('getInfo.jpg')) return link
  const answer = await postApiImage({url: link.split('url=')[1] ?? ''})
  return answer?.dataUri
}

/** The pictures of a prescription as they can be shown. One that can't be fetched is left out. */
export async function getPictures(links: string[]) {
  const pictures = await Promise.all(links.map((link) => toPicture(link).catch(() => undefined)))
  return pictures.flatMap((url) => (url ? {url} : []))
}
