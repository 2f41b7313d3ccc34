/*
 * Holds the Portuguese texts for recording, editing and assigning macros. Several hints quote
 * button labels, so wording in one entry depends on another: the hint that says “Gravar” needs
 * 开始录制 to read the same, and “Editar macros” repeats the label of 编辑宏.
 */
import type { Texts } from '../tables'

/**
 * 新的宏 ends in a space so that text joined to it stands apart, while 新建宏 is a complete label
 * without one. The limits of 1 and 65535 repetitions and of 20 characters are plain words here;
 * changing them alters the message and no check. {keys} and {key} are placeholders and must keep
 * their names in the translation. The recording hint exists twice, with and without the sentence
 * about the stop key, and each has its own full key.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Nova macro ',
  宏循环次数超过最大限值65535: 'Uma macro pode ser reproduzida no máximo 65535 vezes seguidas',
  宏循环次数不能小于1: 'Uma macro precisa ser reproduzida pelo menos uma vez',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Falta soltar: {keys}. Exclua também o toque marcado e depois salve.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Salvo. O dispositivo reproduz a versão antiga até você atribuir a macro novamente à tecla ou ao botão.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Você pode usar esta macro até fechar a página. Para mantê-la, permita cookies e dados de sites para esta página nas configurações do navegador.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'O dispositivo reproduz a versão antiga até você atribuir a macro novamente à tecla ou ao botão. A macro será perdida quando você fechar a página, pois o navegador não guarda nada para ela.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'O serviço IOT ainda não conseguiu salvar a cópia dele da macro. Ele tentará de novo automaticamente mais tarde.',

  // The editor
  新建宏: 'Nova macro',
  重命名: 'Renomear',
  宏名称最多20个字符: 'O nome da macro pode ter no máximo 20 caracteres',
  宏名称不能为空: 'Digite um nome para a macro',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'O dispositivo continua reproduzindo a macro até você atribuir outra função à tecla ou ao botão.',
  开始录制: 'Gravar',
  停止录制: 'Parar',
  单次录入: 'Adicionar toque',
  固定延迟: 'Atraso fixo',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Clique em “Gravar” e depois pressione teclas ou clique com o mouse',
  '正在录制，请按下按键或点击鼠标': 'Gravando: pressione teclas ou clique com o mouse',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Gravando: pressione teclas ou clique com o mouse. Para parar, pressione {key}',
  请按下按键或点击鼠标: 'Pressione uma tecla ou um botão do mouse',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Para reproduzir uma macro com uma tecla, abra “Teclado”, escolha a tecla e depois “Macros”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Para reproduzir uma macro com o mouse, abra “Botões”, escolha o botão e depois “Macros”.',
  按下事件: 'pressionar',
  抬起事件: 'soltar',
  延迟: 'Atraso',
  添加: 'Adicionar',
  修改: 'Alterar',
  坐标: 'Mover ponteiro',

  // Playing macros from a key or button
  请选择宏: 'Escolha uma macro',
  编辑宏: 'Editar macros',
  '还没有宏，请点击“编辑宏”创建': 'Ainda não há macros. Crie uma em “Editar macros”.',
  播放方式: 'Reprodução',
  循环: 'Repetir',
  自动: 'Alternar',
  按下: 'Segurar',
  '每次按下，播放设定的次数': 'Cada toque reproduz a macro este número de vezes.',
  '按一次开始播放，再按一次停止': 'Um toque inicia a macro, o próximo a interrompe.',
  '按住时播放，松开后停止': 'A macro é reproduzida enquanto a tecla estiver pressionada.',
}

/**
 * The play modes are worded by their effect, not word for word: 自动 means automatic but reads
 * "Alternar", in line with the description in which one tap starts the macro and the next stops
 * it.
 */
export default texts
