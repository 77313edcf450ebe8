export const loadPicker = () => import('expo-image-picker')
