/** Does nothing: a phone shows no title outside of the page. */
export const usePageTitle = (_title: string) => {}
