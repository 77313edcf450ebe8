/** Whoever reviews something refuses it if it says so. */
export const isRefused = (text = '') => text.includes('驳回')
