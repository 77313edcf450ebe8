/** What a screen reader says of a button that stands in several rows: "删除 维生素C咀嚼片". */
export const withName = (deed: string, name: string | undefined) => (name ? `${deed} ${name}` : deed)
