/*
 * Supplies the Traditional Chinese wording for the lighting modes, colours, brightness, speed and
 * animation frames. Mode names such as LightWave are identifiers, not phrases, so their odd
 * spellings must stay.
 */
import type { Texts } from '../tables'

/**
 * Main and side lights have separate names because their labels can differ: LightWave is 波浪 but
 * sideLightWave is 流動, though both breathing modes read 呼吸.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: '省電模式下無法變更燈光',
  '帧数超过最大帧数,最多只能添加{count}帧': '動畫最多只能有 {count} 個影格',
  帧: '影格',

  // Modes
  灯效: '模式',
  颜色: '顏色',
  LightAlwaysOn: '恆亮',
  LightOff: '關閉',
  LightBreath: '呼吸',
  LightNeon: '霓虹',
  LightWave: '波浪',
  LightRipple: '漣漪',
  LightRaindrop: '雨滴',
  LightSnake: '貪食蛇',
  LightPressAction: '按鍵觸發',
  LightConverage: '匯聚',
  LightSineWave: '正弦波',
  LightKaleidoscope: '萬花筒',
  LightLineWave: '線形波',
  LightLaser: '雷射',
  LightCircleWave: '環形波',
  LightDazzing: '炫光',
  LightUserPicture: '我的圖片',
  LightMusicFollow2: '音樂',
  LightScreenColor: '畫面顏色',
  LightUserColor: '我的動畫',
  sideLightWave: '流動',
  sideLightSnake: '跑馬燈',
  sideLightOff: '關閉',
  sideLightAlwaysOn: '恆亮',
  sideLightBreath: '呼吸',
  sideLightNeon: '霓虹',
  需要启用iot驱动: '需要驅動程式',
  此功能需要启用iot驱动后使用请点击下方按钮启用: '這種燈效需要驅動程式（IOT，電腦上的小程式）來取得音樂和畫面顏色。',
  音乐律动只能在IOT模式下运行: '燈光要跟隨音樂，需要驅動程式（IOT）。',

  帧时间: '影格時間',

  自定义色彩: '自訂顏色',
  灯光亮度: '亮度',
  暗: '暗',
  亮: '亮',
  灯光速度: '速度',
  慢: '慢',
  快: '快',
  灯光播放模式: '圖片',
  无: '無',
}

export default texts
