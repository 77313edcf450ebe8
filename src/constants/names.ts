// Apart from the other settings, so that the sandbox and the builds can read them too.

/** What the shop calls itself. */
export const MALL_NAME = '岚穆健康商城'

/** As phones show it below the app's icon. */
export const APP_NAME = '岚穆健康'
