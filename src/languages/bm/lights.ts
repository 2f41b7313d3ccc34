/*
 * Supplies the Malay wording of the light settings, under the same keys as the Arabic table:
 * modes, frames, brightness, speed, and the notices that following music or a monitor needs the
 * driver support.
 */
import type { Texts } from '../tables'

/**
 * Main and side lights have separate entries even where the words agree: LightOff and sideLightOff
 * are both 'Mati', but LightWave is 'Ombak' and sideLightWave 'Mengalir'. The frame limit is not
 * written out but stands as {count}, so the text fits whatever limit is put in.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'Lampu tidak boleh diubah semasa papan kekunci menjimatkan kuasa',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Animasi tidak boleh melebihi {count} bingkai',
  帧: 'Bingkai',

  // Modes
  灯效: 'Mod',
  颜色: 'Warna',
  LightAlwaysOn: 'Tetap',
  LightOff: 'Mati',
  LightBreath: 'Bernafas',
  LightNeon: 'Neon',
  LightWave: 'Ombak',
  LightRipple: 'Riak',
  LightRaindrop: 'Titisan hujan',
  LightSnake: 'Ular',
  LightPressAction: 'Tekan kekunci',
  LightConverage: 'Menumpu',
  LightSineWave: 'Gelombang sinus',
  LightKaleidoscope: 'Kaleidoskop',
  LightLineWave: 'Ombak garis',
  LightLaser: 'Laser',
  LightCircleWave: 'Ombak bulat',
  LightDazzing: 'Gemerlap',
  LightUserPicture: 'Gambar saya',
  LightMusicFollow2: 'Muzik',
  LightScreenColor: 'Warna monitor',
  LightUserColor: 'Animasi saya',
  sideLightWave: 'Mengalir',
  sideLightSnake: 'Berkejaran',
  sideLightOff: 'Mati',
  sideLightAlwaysOn: 'Tetap',
  sideLightBreath: 'Bernafas',
  sideLightNeon: 'Neon',
  需要启用iot驱动: 'Sokongan pemacu diperlukan',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Kesan ini mengikut muzik atau monitor melalui sokongan pemacu (IOT), program kecil pada komputer ini.',
  音乐律动只能在IOT模式下运行: 'Lampu hanya boleh mengikut muzik melalui sokongan pemacu (IOT).',

  帧时间: 'Masa bingkai',

  自定义色彩: 'Warna tersuai',
  灯光亮度: 'Kecerahan',
  暗: 'Gelap',
  亮: 'Cerah',
  灯光速度: 'Kelajuan',
  慢: 'Perlahan',
  快: 'Laju',
  灯光播放模式: 'Gambar',
  无: 'Tiada',
}

export default texts
