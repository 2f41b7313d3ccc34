import { expect, test } from 'vitest'
import { turnSentences } from './writing-direction'

/** With the marks written out: » turns to the left, « to the right, and | ends either. */
const turned = (text: string, key = 'key') =>
  turnSentences('ar', { [key]: text })[key].replace(/[\u2066\u2067\u2069]/g, mark =>
    mark === '\u2067' ? '»' : mark === '\u2066' ? '«' : '|',
  )

test.each([
  ['a sentence turns line by line', 'نعم.\nلا.', '»نعم.|\n»لا.|'],
  ['figures and units keep their order in it', 'عبر 2.4 GHz بعد', '»عبر «2.4 GHz| بعد|'],
  ['names of files and programs stay whole', 'ثبّت iot_v2.exe وVisual C++ الآن', '»ثبّت «iot_v2.exe| و«Visual C++| الآن|'],
  ['what follows a text that goes on belongs to it', 'الآن:', '»الآن:'],
  ['a placeholder may bring letters', '({mode})', '»({mode})|'],
  ['Latin names stay as they are', 'Ciyu Pro', 'Ciyu Pro'],
])('%s', (_, text, expected) => expect(turned(text)).toBe(expected))

test('names that are stored hold no marks', () => expect(turned('ماكرو جديد ', '新的宏')).toBe('ماكرو جديد '))
