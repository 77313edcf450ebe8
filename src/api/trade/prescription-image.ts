import {get} from '../endpoint'

/** Answers the picture as a data address. `url` is already encoded, because it comes from within another address. */
export const postApiImage = ({url}: {url: string}) =>
  get<{dataUri?: string} | null>(`/api/image/getImageBase64?url=${url}`)()
