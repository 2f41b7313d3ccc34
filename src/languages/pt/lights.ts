/*
 * Supplies the Portuguese wording for the lighting pages as one constant table. Some keys are the
 * Chinese source text and others are identifiers such as LightWave; either way the key is what a
 * caller looks up, so only the right-hand side may be reworded.
 */
import type { Texts } from '../tables'

const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'A iluminação não pode ser alterada enquanto o teclado economiza energia',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Uma animação tem no máximo {count} quadros',
  帧: 'Quadros',

  // Modes
  灯效: 'Modos',
  颜色: 'Cor',
  LightAlwaysOn: 'Fixo',
  LightOff: 'Desligado',
  LightBreath: 'Respiração',
  LightNeon: 'Neon',
  LightWave: 'Onda',
  LightRipple: 'Ondulação',
  LightRaindrop: 'Gotas de chuva',
  LightSnake: 'Cobra',
  LightPressAction: 'Ao pressionar',
  LightConverage: 'Convergência',
  LightSineWave: 'Onda senoidal',
  LightKaleidoscope: 'Caleidos\u00ADcópio',
  LightLineWave: 'Onda linear',
  LightLaser: 'Laser',
  LightCircleWave: 'Onda circular',
  LightDazzing: 'Cintilante',
  LightUserPicture: 'Minha imagem',
  LightMusicFollow2: 'Música',
  LightScreenColor: 'Cores do monitor',
  LightUserColor: 'Minha animação',
  sideLightWave: 'Fluxo',
  sideLightSnake: 'Perseguição',
  sideLightOff: 'Desligado',
  sideLightAlwaysOn: 'Fixo',
  sideLightBreath: 'Respiração',
  sideLightNeon: 'Neon',
  需要启用iot驱动: 'Requer o serviço IOT',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Este efeito precisa do serviço IOT, um pequeno programa neste computador que capta a música e as cores do monitor.',
  音乐律动只能在IOT模式下运行: 'A iluminação só acompanha a música com o serviço IOT.',

  帧时间: 'Tempo por quadro',

  自定义色彩: 'Personalizada',
  灯光亮度: 'Brilho',
  暗: 'Escuro',
  亮: 'Claro',
  灯光速度: 'Velocidade',
  慢: 'Lento',
  快: 'Rápido',
  灯光播放模式: 'Imagem',
  无: 'Nenhuma',
}

export default texts
