import type {MessageId} from '@/locales/zh-cn'
import {askPerson} from '../ask-person'
import {say} from '../page-language/index.web'
import {storage} from '../storage'
import type {Permission, Permissions} from './types'

const QUESTIONS: Record<Permission, MessageId> = {
  camera: 'standIn.camera',
  location: 'standIn.location',
  storage: 'standIn.storage',
}

// Like a phone it remembers a yes, across starts.
const keyOf = (permission: Permission) => `standIn.permission.${permission}` as const

const isGranted = async (permission: Permission) => (await storage.get(keyOf(permission))) !== null

async function ask(permission: Permission) {
  if (await isGranted(permission)) return true
  const reply = await askPerson({
    title: say(QUESTIONS[permission]),
    choices: [
      {value: 'allow', label: say('standIn.allow')},
      {value: 'deny', label: say('standIn.deny')},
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
