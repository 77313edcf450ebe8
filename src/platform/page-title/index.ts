/** Phones show no title of their own. */
export const usePageTitle = (_title: string) => {}
