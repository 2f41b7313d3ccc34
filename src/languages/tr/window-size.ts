/*
 * Turkish wording for the notice shown when the window is below 1280 × 720 pixels, with ways to
 * gain room. {key} stands for the key pressed together with minus.
 */
import type { Texts } from '../tables'

export default {
  窗口尺寸过小: 'Pencere çok küçük',
  当前窗口尺寸过小提示: 'Bu sayfa için en az 1280 × 720 piksel gerekir.\n\nŞöyle yer açabilirsiniz:',
  窗口尺寸继续缩小提示: 'Pencere daha da küçüldü, sayfayı bu hâliyle kullanmak zor.\n\nLütfen yer açın:',
  使用快捷键缩放提示: 'Sayfayı küçültmek için {key} ve - tuşlarına basın',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Pencereyi büyütün veya daha büyük bir ekrana taşıyın',
  当前尺寸: 'Şu anki boyut',
  仍然继续: 'Yine de devam et',
  窗口过小警告: '⚠️ Pencere büyütülene kadar bazı işlevler düzgün görünmeyebilir.',
} satisfies Texts<'window-size'>
