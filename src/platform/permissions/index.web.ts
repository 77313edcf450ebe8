import {askPerson} from '../ask-person'
import {storage} from '../storage'
import type {Permission, Permissions} from './types'

const QUESTIONS: Record<Permission, string> = {
  camera: '允许使用相机吗？',
  location: '允许获取位置信息吗？',
  storage: '允许保存图片到相册吗？',
}

// Like a phone it remembers a yes, across starts.
const keyOf = (permission: Permission) => `standIn.permission.${permission}` as const

const isGranted = async (permission: Permission) => (await storage.get(keyOf(permission))) !== null

async function ask(permission: Permission) {
  if (await isGranted(permission)) return true
  const reply = await askPerson({
    title: QUESTIONS[permission],
    choices: [
      {value: 'allow', label: '允许'},
      {value: 'deny', label: '拒绝'},
    ],
  })
  if (reply?.choice !== 'allow') return false
  await storage.set(keyOf(permission), '1')
  return true
}

/** What a person does in the phone's settings. */
export const revoke = (permission: Permission) => storage.remove(keyOf(permission))

/** Widgets of one page often ask for the same at the same time: one question answers them all. */
const open = new Map<Permission, Promise<boolean>>()

export const permissions: Permissions = {
  isGranted,
  request(permission) {
    const answer = open.get(permission) ?? ask(permission).finally(() => open.delete(permission))
    open.set(permission, answer)
    return answer
  },
}
