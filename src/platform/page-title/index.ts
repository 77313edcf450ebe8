/**
 * Ignores the title, so that pages can call this hook on phones too.
 */
export const usePageTitle = (_title: string) => {}
