/*
 * Contains the Portuguese texts for giving mouse buttons their functions, repeated presses and
 * recoil tables. Some entries are only pieces of a longer label, so their form depends on what is
 * placed after them.
 */
import type { Texts } from '../tables'

/**
 * '{count}次' keeps just the placeholder, so a count of 3 shows as "3" without a unit. A macro that
 * plays while held is refused for the wheel, since a scroll step cannot be held down. In the
 * calibration message {buttons} follows a colon, which lets one name or several fit without
 * changing the sentence. Keys with a hyphen, braces or punctuation need their quotes.
 */
const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Botão',
  // And before the digit that a button types.
  数字键: 'Tecla',
  请先选择鼠标按键后设置: 'Escolha primeiro um botão do mouse',
  请选择需要设置的功能或按键: 'Escolha primeiro uma função ou tecla',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'A roda não pode ser mantida pressionada, por isso não reproduz esta macro',

  恢复鼠标按键: 'Restaurar',
  禁用鼠标按键: 'Desativar botão',
  鼠标按键已禁用: 'Desativado',

  // Keys that are pressed again and again
  火力键说明: 'Com um só toque, o botão pressiona outra tecla ou outro botão várias vezes seguidas.',
  连续按下的按键: 'Tecla ou botão',
  选择: 'Escolher',
  '{count}次': '{count}',
  禁用鼠标说明文本_1: 'Escolha um botão no mouse e desative-o. Ele não fará mais nada.',
  禁用鼠标说明文本_2: 'Os botões desativados aparecem em amarelo na imagem.',

  // Recoil tables
  切换: 'Alternar',
  压枪方式: 'Modo',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Cada arma tem sua própria tabela. Para alterá-la, clique em “···” ao lado da arma e depois em “Editar”.',
  枪械: 'Arma',
  尚未读取枪械数据: 'As tabelas ainda não foram lidas.',
  请选择枪械: 'Escolha uma arma',
  重新读取: 'Ler novamente',
  向右: 'Para a direita',
  向下: 'Para baixo',
  '没有子弹，请点击“添加”': 'Ainda não há tiros. Clique em “Adicionar”.',
  请先选择有效的枪支: 'Escolha uma arma primeiro',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'A tabela desta arma tem alterações não salvas. Salve-as ou cancele-as primeiro.',
  '开关压枪-持续': 'Recuo contínuo',
  '开关压枪-切换': 'Recuo alternado',
  左右键均已校准: 'Os dois botões estão calibrados',
  '未按到底：{buttons}。请重新校准': 'Não pressionado até o fundo: {buttons}. Calibre novamente.',
  枪械数据读取失败: 'Não foi possível ler as tabelas de recuo do mouse. Tente novamente.',
}

/**
 * "Desativado" is masculine because it describes "botão"; the entry would not suit a key, which is
 * "tecla" and feminine.
 */
export default texts
