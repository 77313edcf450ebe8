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

// A granted permission is stored, since phones remember it across starts too.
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

export const revoke = (permission: Permission) => storage.remove(keyOf(permission))

/** Several components of a page often ask for the same permission at the same time. They share one question. */
const open = new Map<Permission, Promise<boolean>>()

export const permissions: Permissions = {
  isGranted,
  request(permission) {
    const answer = open.get(permission) ?? ask(permission).finally(() => open.delete(permission))
    open.set(permission, answer)
    return answer
  },
}
