import {completeSource} from '.'

test.each([
  [
    {uri: '//pictures.test/a.png', headers: {}},
    {uri: 'https://pictures.test/a.png', headers: {}},
  ],
  [{uri: 'http://pictures.test/a.png'}, {uri: 'http://pictures.test/a.png'}],
  [{uri: '/api/basic/patient/delete/1'}, {uri: 'data:,'}],
  [{}, {}],
  [7, 7],
  [null, null],
])('the source %j becomes %j', (source, asked) => expect(completeSource(source)).toEqual(asked))
