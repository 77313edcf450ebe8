/** Has files that aren't the backend's. A setting of the build; an empty one means the server that sent the page. */
export const staticHost = process.env.EXPO_PUBLIC_IMAGE_HOST ?? 'https://images.example.com'
