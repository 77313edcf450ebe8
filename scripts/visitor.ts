import {expo} from '../app.json'

/** The browser's storage of somebody who has used the app before. */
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
