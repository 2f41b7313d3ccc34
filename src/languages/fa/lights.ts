/*
 * Persian counterpart of the Spanish lights table, with the same keys, for effect names, scales,
 * frame limits and IOT service notices.
 */
import type { Texts } from '../tables'

/**
 * Values are stored in logical order, so an editor may display {count} or (IOT) in an unexpected
 * place within right-to-left text; move them by meaning, not by appearance. Many words contain an
 * invisible zero-width non-joiner, as in the word for keyboard, and deleting it changes how the
 * letters join.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'وقتی صفحه‌کلید در حالت کم‌مصرف است، نورها را نمی‌توان تغییر داد',
  '帧数超过最大帧数,最多只能添加{count}帧': 'انیمیشن حداکثر {count} فریم دارد',
  帧: 'فریم‌ها',

  // Modes
  灯效: 'حالت‌ها',
  颜色: 'رنگ',
  LightAlwaysOn: 'ثابت',
  LightOff: 'خاموش',
  LightBreath: 'تنفسی',
  LightNeon: 'نئون',
  LightWave: 'موج',
  LightRipple: 'موج آب',
  LightRaindrop: 'باران',
  LightSnake: 'مار',
  LightPressAction: 'فشار کلید',
  LightConverage: 'همگرا',
  LightSineWave: 'موج سینوسی',
  LightKaleidoscope: 'کالیدوسکوپ',
  LightLineWave: 'موج خطی',
  LightLaser: 'لیزر',
  LightCircleWave: 'موج دایره‌ای',
  LightDazzing: 'خیره‌کننده',
  LightUserPicture: 'تصویر من',
  LightMusicFollow2: 'موسیقی',
  LightScreenColor: 'رنگ مانیتور',
  LightUserColor: 'انیمیشن من',
  sideLightWave: 'جریان',
  sideLightSnake: 'تعقیب',
  sideLightOff: 'خاموش',
  sideLightAlwaysOn: 'ثابت',
  sideLightBreath: 'تنفسی',
  sideLightNeon: 'نئون',
  需要启用iot驱动: 'به سرویس دستگاه نیاز است',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'برای این نور، سرویس دستگاه (IOT)، برنامه کوچکی روی این رایانه، به موسیقی گوش می‌دهد و مانیتور را دنبال می‌کند.',
  音乐律动只能在IOT模式下运行: 'همگام‌سازی نور با موسیقی فقط با سرویس دستگاه (IOT) ممکن است.',

  帧时间: 'زمان فریم',

  自定义色彩: 'رنگ سفارشی',
  灯光亮度: 'روشنایی',
  暗: 'تاریک',
  亮: 'روشن',
  灯光速度: 'سرعت',
  慢: 'کند',
  快: 'سریع',
  灯光播放模式: 'تصویر',
  无: 'هیچ‌کدام',
}
export default texts
