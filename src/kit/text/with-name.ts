/** Adds the row's name to a button's name for screen readers, since every row has the same button: "删除 维生素C咀嚼片". */
export const withName = (action: string, name: string | undefined) => (name ? `${action} ${name}` : action)
