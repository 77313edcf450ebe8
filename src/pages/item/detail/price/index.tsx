export const BaseInfo = (_: {nameExtra?: string}) => null
