/*
 * Supplies the Korean names of the light modes and the labels for brightness, speed, colour and
 * frames, and explains which modes need the helper program.
 */
import type { Texts } from '../tables'

const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: '키보드가 저전력 모드일 때는 조명을 변경할 수 없습니다',
  '帧数超过最大帧数,最多只能添加{count}帧': '애니메이션에는 프레임을 {count}개까지 추가할 수 있습니다',
  帧: '프레임',

  // Modes
  灯效: '모드',
  颜色: '색상',
  LightAlwaysOn: '항상 켜기',
  LightOff: '끄기',
  LightBreath: '숨쉬기',
  LightNeon: '네온',
  LightWave: '물결',
  LightRipple: '잔물결',
  LightRaindrop: '빗방울',
  LightSnake: '스네이크',
  LightPressAction: '키 반응',
  LightConverage: '모이기',
  LightSineWave: '사인파',
  LightKaleidoscope: '만화경',
  LightLineWave: '직선 물결',
  LightLaser: '레이저',
  LightCircleWave: '원형 물결',
  LightDazzing: '반짝임',
  LightUserPicture: '내 이미지',
  LightMusicFollow2: '음악',
  LightScreenColor: '디스플레이 색상',
  LightUserColor: '내 애니메이션',
  sideLightWave: '흐름',
  sideLightSnake: '러닝 라이트',
  sideLightOff: '끄기',
  sideLightAlwaysOn: '항상 켜기',
  sideLightBreath: '숨쉬기',
  sideLightNeon: '네온',
  需要启用iot驱动: '연결 도우미가 필요합니다',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    '이 조명은 음악과 디스플레이에 맞춰 바뀝니다. 사용하려면 이 컴퓨터에 설치하는 작은 프로그램인 연결 도우미(IOT)\u2060가 필요합니다.',
  音乐律动只能在IOT模式下运行: '음악 연동 조명을 사용하려면 연결 도우미(IOT)\u2060가 필요합니다.',

  帧时间: '프레임 시간',

  自定义色彩: '사용자 지정',
  灯光亮度: '밝기',
  暗: '어둡게',
  亮: '밝게',
  灯光速度: '속도',
  慢: '느리게',
  快: '빠르게',
  灯光播放模式: '이미지',
  无: '없음',
}

export default texts
