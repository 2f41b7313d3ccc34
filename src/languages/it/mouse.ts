/*
 * Holds the Italian texts for assigning functions to mouse buttons, disabling them, repeating keys
 * and choosing recoil tables. Entries are independent constants, apart from those with a
 * placeholder in braces, which are complete only once a value replaces it.
 */
import type { Texts } from '../tables'

/**
 * Placeholder names must match those in the key. '{count}次' keeps only the number, so a count of 3
 * gives “3” with no word for “times”, while {buttons} sits in mid-sentence before a full stop and
 * so needs a list without its own final punctuation. Keys holding hyphens, braces or Chinese
 * punctuation are quoted because they are not valid identifiers.
 */
const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Pulsante',
  // And before the digit that a button types.
  数字键: 'Tasto',
  请先选择鼠标按键后设置: 'Prima scegli un pulsante del mouse',
  请选择需要设置的功能或按键: 'Prima scegli una funzione o un tasto',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'La rotellina non si può tenere premuta, quindi non può riprodurre questa macro',

  恢复鼠标按键: 'Ripristina pulsante',
  禁用鼠标按键: 'Disattiva pulsante',
  鼠标按键已禁用: 'Disattivato',

  // Keys that are pressed again and again
  火力键说明: 'Con una sola pressione, il pulsante preme più volte un altro tasto o pulsante.',
  连续按下的按键: 'Tasto o pulsante',
  选择: 'Scegli',
  '{count}次': '{count}',
  禁用鼠标说明文本_1: 'Scegli un pulsante del mouse e disattivalo. Non farà più nulla.',
  禁用鼠标说明文本_2: 'I pulsanti disattivati sono gialli nell’immagine.',

  // Recoil tables
  切换: 'Alterna',
  压枪方式: 'Metodo',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Ogni arma ha la sua tabella. Per modificarla, premi “···” accanto all’arma, poi “Modifica”.',
  枪械: 'Arma',
  尚未读取枪械数据: 'Le tabelle non sono ancora state lette.',
  请选择枪械: 'Scegli un’arma',
  重新读取: 'Rileggi',
  向右: 'A destra',
  向下: 'In basso',
  '没有子弹，请点击“添加”': 'Non ci sono ancora proiettili. Premi “Aggiungi”.',
  请先选择有效的枪支: 'Prima scegli un’arma',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'La tabella di quest’arma ha modifiche non salvate. Prima salvale o annullale.',
  '开关压枪-持续': 'Antirinculo, continuo',
  '开关压枪-切换': 'Antirinculo, alterna',
  左右键均已校准: 'Entrambi i pulsanti sono calibrati',
  '未按到底：{buttons}。请重新校准': 'Non premuto fino in fondo: {buttons}. Ripeti la calibrazione.',
  枪械数据读取失败: 'Impossibile leggere le tabelle del rinculo dal mouse. Riprova.',
}

export default texts
