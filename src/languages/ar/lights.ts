/*
 * Supplies the Arabic wording of the light settings: names of modes, brightness and speed, frames
 * of animations, and the notices about the device service that some effects need. It is a plain
 * lookup from key to text, without logic of its own.
 */
import type { Texts } from '../tables'

/**
 * Chinese phrases and names such as LightWave are both lookup keys and stay as they are; the
 * wording to edit is on the right. Side lights have their own keys, so their wave can read
 * differently from LightWave even though both "off" entries share a word. Keep {count} in braces,
 * since the frame limit is filled in there.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'لا يمكن تغيير الإضاءة في وضع توفير الطاقة',
  '帧数超过最大帧数,最多只能添加{count}帧': 'الحد الأقصى لإطارات الصورة المتحركة: {count}',
  帧: 'الإطارات',

  // Modes
  灯效: 'الأوضاع',
  颜色: 'اللون',
  LightAlwaysOn: 'ثابت',
  LightOff: 'إيقاف',
  LightBreath: 'تنفّس',
  LightNeon: 'نيون',
  LightWave: 'موجة',
  LightRipple: 'تموّجات',
  LightRaindrop: 'قطرات مطر',
  LightSnake: 'ثعبان',
  LightPressAction: 'عند الضغط',
  LightConverage: 'تقارب',
  LightSineWave: 'موجة جيبية',
  LightKaleidoscope: 'مشكال',
  LightLineWave: 'موجة خطية',
  LightLaser: 'ليزر',
  LightCircleWave: 'موجة دائرية',
  LightDazzing: 'وهج',
  LightUserPicture: 'صورتي',
  LightMusicFollow2: 'الموسيقى',
  LightScreenColor: 'ألوان شاشة العرض',
  LightUserColor: 'صورتي المتحركة',
  sideLightWave: 'انسياب',
  sideLightSnake: 'مطاردة',
  sideLightOff: 'إيقاف',
  sideLightAlwaysOn: 'ثابت',
  sideLightBreath: 'تنفّس',
  sideLightNeon: 'نيون',
  需要启用iot驱动: 'يتطلب هذا التأثير خدمة الأجهزة',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'لهذا التأثير تستمع خدمة الأجهزة (IOT)، وهي برنامج صغير على هذا الكمبيوتر، إلى الموسيقى وتتابع ما يظهر على شاشة العرض.',
  音乐律动只能在IOT模式下运行: 'لا تتبع الإضاءة الموسيقى إلا مع خدمة الأجهزة (IOT).',

  帧时间: 'المدة',

  自定义色彩: 'لون مخصص',
  灯光亮度: 'السطوع',
  暗: 'خافت',
  亮: 'ساطع',
  灯光速度: 'السرعة',
  慢: 'بطيء',
  快: 'سريع',
  灯光播放模式: 'الصورة',
  无: 'بلا',
}
export default texts
