import {get} from '../endpoint'

/** The picture as a data address. `url` comes encoded out of another address, and stays as it is. */
export const postApiImage = ({url}: {url: string}) =>
  get<{dataUri?: string} | null>(`/api/image/getImageBase64?url=${url}`)()
