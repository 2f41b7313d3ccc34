/*
 * Supplies the Japanese names of the light modes and the labels for brightness, speed, colour and
 * frames, along with notes on modes that need the IOT software.
 */
import type { Texts } from '../tables'

/**
 * Main and side lights have separate keys even where the text is equal, because some differ:
 * LightWave is ウェーブ but sideLightWave is フロー. The frame limit's key contains an ASCII comma, which
 * is part of it.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: '省電力モード中は、ライトを変更できません',
  '帧数超过最大帧数,最多只能添加{count}帧': 'アニメーションは{count}フレームまでです',
  帧: 'フレーム',

  // Modes
  灯效: 'モード',
  颜色: '色',
  LightAlwaysOn: '常時点灯',
  LightOff: 'オフ',
  LightBreath: 'ブリージング',
  LightNeon: 'ネオン',
  LightWave: 'ウェーブ',
  LightRipple: '波紋',
  LightRaindrop: '雨粒',
  LightSnake: 'スネーク',
  LightPressAction: 'リアクティブ',
  LightConverage: '集束',
  LightSineWave: 'サイン波',
  LightKaleidoscope: '万華鏡',
  LightLineWave: '直線ウェーブ',
  LightLaser: 'レーザー',
  LightCircleWave: '円形ウェーブ',
  LightDazzing: 'きらめき',
  LightUserPicture: 'マイ画像',
  LightMusicFollow2: '音楽',
  LightScreenColor: 'ディスプレイ',
  LightUserColor: 'マイアニメ',
  sideLightWave: 'フロー',
  sideLightSnake: 'チェイス',
  sideLightOff: 'オフ',
  sideLightAlwaysOn: '常時点灯',
  sideLightBreath: 'ブリージング',
  sideLightNeon: 'ネオン',
  需要启用iot驱动: '連携ソフトが必要です',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'このモードでは、連携ソフト（IOT）が音楽やディスプレイの色を読み取り、ライトに反映します。',
  音乐律动只能在IOT模式下运行: 'ライトを音楽に連動させるには、連携ソフト（IOT）が必要です。',

  帧时间: 'フレーム間隔',

  自定义色彩: 'カスタムカラー',
  灯光亮度: '明るさ',
  暗: '暗い',
  亮: '明るい',
  灯光速度: '速度',
  慢: '遅い',
  快: '速い',
  灯光播放模式: '画像',
  无: 'なし',
}

export default texts
