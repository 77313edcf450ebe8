export interface Answer extends Pick<Response, 'status' | 'text'> {
  headers: Pick<Headers, 'get'>
}

/** Sends a form like `fetch`, and also tells when a part of it has gone out. */
export const uploadWith =
  (onProgress: () => void) =>
  (url: string, {method, headers, body, signal}: RequestInit) =>
    new Promise<Answer>((resolve, reject) => {
      const request = new XMLHttpRequest()
      request.open(method!, url)
      request.withCredentials = true
      for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value)
      request.upload.onprogress = onProgress
      request.onload = () =>
        resolve({
          status: request.status,
          headers: {get: (name) => request.getResponseHeader(name)},
          text: async () => request.responseText,
        })
      // This comes after every end, also after a time-out of the phone's own, which is neither an error nor an abort. After
      // an answer it changes nothing.
      request.onloadend = reject
      signal?.addEventListener('abort', () => request.abort())
      request.send(body as FormData)
    })
