// The names stand apart from the other settings, so that the sandbox and the builds can read them too.

export const MALL_NAME = '岚穆健康商城'

/** Phones show this name below the app's icon. */
export const APP_NAME = '岚穆健康'
