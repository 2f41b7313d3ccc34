/*
 * Checks that pickReplyLanguage tells the language of a question from its words for the listed
 * languages, and turns to the browser's language when the text is too short to judge.
 */
import { expect, it, vi } from 'vitest'
import { pickReplyLanguage } from './reply-language'

it.each([
  ['cn', '灯光跟着音乐走'],
  ['jp', 'ライトを音楽に合わせて'],
  ['en', 'The lights should follow the music'],
  ['kr', '조명이 음악을 따라가게 해줘'],
  ['ru', 'Свет должен следовать за музыкой'],
  ['vn', 'Đèn chạy theo nhạc'],
  ['ua', 'Світло має йти за музикою'],
  ['fa', 'نورها باید با موسیقی هماهنگ باشند'],
  ['ar', 'يجب أن تتبع الأضواء الموسيقى'],
  ['fr', 'Les lumières doivent suivre la musique'],
  ['de', 'Das Licht soll der Musik folgen'],
  ['es', 'Vuelve a encender las luces'],
  ['nl', 'De verlichting moet de muziek volgen'],
  ['tr', 'Sadece bastığım tuşlar yansın'],
  ['pl', 'Światła mają podążać za muzyką'],
  ['it', 'Le luci devono seguire la musica'],
  ['pt', 'As luzes devem seguir a música'],
  ['bm', 'Nyalakan hanya kekunci yang saya tekan'],
])('a question in the language %s is told by its words: %s', (code, question) => {
  expect(pickReplyLanguage(question)).toBe(code)
})

// Two letters are below the detector's minimum of 3, so no table code is found. The expected pl
// shows that the region in pl-PL is dropped.
it('one that is too short to tell is in the language of the browser', () => {
  vi.stubGlobal('navigator', { language: 'pl-PL' })
  expect(pickReplyLanguage('ok')).toBe('pl')
})
