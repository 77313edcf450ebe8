import {expo} from '../app.json'

/**
 * What the browser of someone who uses the app remembers: the terms are agreed to, this version was opened before, the
 * phone may be located, and a guest has refused the free member card.
 */
export const knownVisitor = (address: string) => ({
  cookies: [],
  origins: [
    {
      origin: address,
      localStorage: [
        {name: 'agreePrivacy', value: '1'},
        {name: `version${expo.version}isEnter`, value: '1'},
        {name: 'standIn.permission.location', value: '1'},
        {name: 'MemberCardStatus', value: '{"isReject":true}'},
      ],
    },
  ],
})
