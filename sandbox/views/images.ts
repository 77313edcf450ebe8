/**
 * Wraps URLs as an attachment; a missing list gives empty `files`.
 */
export const imagesOf = (urls: string[] = []) => ({files: urls.map((url) => ({url}))})
