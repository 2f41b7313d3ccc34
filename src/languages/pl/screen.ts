/*
 * Polish wording for a device's own screen: drawing or opening pictures, saving them as an image
 * or animation, and the extras of clock, system data, rotating content and weather. The strings
 * cover the whole course of an action, from the button's label through its preconditions to
 * separate messages for success and failure. An animation needs at least two frames, while the top
 * limit comes in through a placeholder.
 */
import type { Texts } from '../tables'

/**
 * The first text is one string joined from three parts, and each \n ends a line, so dropping one
 * would run two hints together. The 16 MB in the file message is plain text in both key and value
 * and doesn't follow a changed limit by itself. {count} does: with 60 the last entry ends in "na
 * ekranie: 60". „Rysowanie” in the empty-list hint repeats the label stored under 画板.
 */
export default {
  弹窗_屏幕设置画板提示文本:
    'Kółko myszy zmienia powiększenie. Przytrzymaj spację i przeciągnij, aby przesunąć obraz.\n' +
    'Rysunek zniknie po ponownym załadowaniu strony, chyba że zapiszesz go w swoich pracach.\n' +
    'Co najmniej dwie klatki można wgrać jako animację.',
  '图片写入所选的位置。': 'Obraz trafia na wybrane miejsce.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Klawiatura przyjmuje obrazy tylko przez kabel. Najpierw go podłącz.',
  画板: 'Rysowanie',
  '按住并拖动来绘制，滚动滚轮缩放': 'Naciśnij i przeciągnij, aby rysować. Kółko myszy zmienia powiększenie.',
  还原画板: 'Pokaż całość',
  工具: 'Narzędzia',
  画笔: 'Pędzel',
  画笔大小: 'Rozmiar pędzla',
  橡皮擦: 'Gumka',
  选择照片: 'Otwórz obraz',
  图片位置: 'Miejsce obrazu',
  预览动画: 'Odtwórz',
  生成动画至少需要两帧: 'Animacja wymaga co najmniej dwóch klatek',
  '动画帧数过多，只保留前面的帧': 'Na ekranie nie zmieszczą się wszystkie klatki. Zachowano tylko pierwsze',
  '文件过大，最大支持16MB': 'Plik jest za duży: może mieć do 16 MB',
  无法识别该GIF图请重新上传: 'Nie udało się odczytać tego pliku jako obrazu. Wybierz inny.',
  保存图片成功: 'Obraz zapisany',
  保存图片失败: 'Nie udało się zapisać obrazu',
  保存动画成功: 'Animacja zapisana',
  保存动画失败: 'Nie udało się zapisać animacji',
  尺寸: 'Rozmiar',
  还没有保存的图片: 'Nic jeszcze nie zapisano. Narysuj coś na karcie „Rysowanie” i zapisz.',

  屏幕功能: 'Więcej na ekranie',
  同步时间: 'Ustaw zegar',
  切换语言: 'Chiński / angielski',
  清除屏幕: 'Wyczyść ekran',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Wszystkie obrazy na urządzeniu zostaną usunięte. Nie można tego cofnąć. Potrwa to do minuty.',
  同步系统信息: 'Pokaż procesor, pamięć i sieć',
  当前灯效模式不支持系统信息同步: 'Nie można tego pokazać, gdy podświetlenie reaguje na muzykę lub obraz z monitora',
  系统信息同步已处于开启状态: 'Dane są już wyświetlane',
  屏幕内容轮播: 'Treści na zmianę',
  轮播间隔: 'Zmiana co',
  应用轮播设置: 'Zastosuj',

  同步天气: 'Pokaż pogodę',
  地区名称: 'Miejscowość',
  温度单位: 'Temperatura w',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Pogoda teraz',
  查询中: 'Sprawdzanie…',
  请输入地区名称: 'Wpisz miejscowość',
  '天气服务没有回应，请检查网络后重试':
    'Serwis pogodowy nie odpowiada. Sprawdź połączenie z internetem i spróbuj ponownie.',
  天气查询失败: 'Brak pogody dla tej miejscowości. Sprawdź nazwę.',
  '帧数超过最大限制({count})': 'Maksymalna liczba klatek na ekranie: {count}',
} satisfies Texts<'screen'>
