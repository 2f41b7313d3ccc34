/*
 * Contains the Portuguese texts for saved lighting effects, pictures, animations, presets and
 * macros, from naming and saving them to listing, applying, sharing and deleting them. Most
 * outcomes come in pairs of success and failure. Refusals to apply a preset name their cause, so
 * that the user knows whether to choose another device, another profile or another preset.
 */
import type { Texts } from '../tables'

/**
 * Each key that ends in 此配置未写入 has a text saying that the preset was not applied, so it fits only
 * when the check runs before the first write to the device. {name} is the key's label and stays
 * inside the curly quotes. 获取设备ID失败 speaks of a failed device ID but tells the user that no
 * keyboard is connected, which makes it unsuitable for a mouse. The two longer 包括 texts tell what
 * a preset leaves out: DPI for a mouse; lighting, Fn layers and other settings for a keyboard.
 */
const texts: Texts<'works'> = {
  保存静态灯效: 'Salvar o efeito',
  保存动态灯效: 'Salvar o efeito animado',
  灯效名称: 'Nome do efeito',
  新的灯效: 'Novo efeito',
  保存配置: 'Salvar o preset',
  新的配置: 'Novo preset',
  保存Fn配置: 'Salvar o preset de Fn',
  新的Fn配置: 'Novo preset de Fn',
  保存图片: 'Salvar imagem',
  图片名称: 'Nome da imagem',
  新的图片: 'Nova imagem',
  保存动画: 'Salvar animação',
  动画名称: 'Nome da animação',
  新的动画: 'Nova animação',
  配置名称: 'Nome do preset',
  '包括按键功能和回报率，不包括DPI。': 'Salva as funções dos botões e a taxa de polling, mas não o DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Salva as configurações das teclas e a taxa de polling, mas não a iluminação, as camadas Fn nem outras configurações.',
  '只包括这个Fn层的按键功能。': 'Salva apenas as funções das teclas desta camada Fn.',
  名称不能为空: 'Digite um nome',
  名称不能超过20个字符: 'O nome pode ter no máximo 20 caracteres',
  获取设备ID失败: 'Nenhum teclado conectado para o qual salvar',
  没有帧数据可以保存: 'Ainda não há nada para salvar',
  生成静态灯效失败: 'Não foi possível criar a imagem do efeito',
  生成动态灯效失败: 'Não foi possível criar a imagem animada do efeito',
  保存静态灯效成功: 'Efeito salvo',
  保存动态灯效成功: 'Efeito animado salvo',
  保存静态灯效失败: 'Não foi possível salvar o efeito',
  保存动态灯效失败: 'Não foi possível salvar o efeito animado',
  保存成功: 'Salvo',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Salvo. A comunidade tem a versão antiga até você compartilhar de novo.',
  保存失败: 'Não foi possível salvar',
  '请先切换到此板载配置，再保存': 'Mude primeiro o teclado para este perfil e depois salve-o',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'O dispositivo não informa o que uma das macros faz. Atribua essa macro à tecla novamente e depois salve.',
  保存配置成功: 'Preset salvo',
  配置不存在: 'Este preset não existe mais',
  配置已损坏: 'Este preset está danificado ou foi criado por uma versão mais nova deste programa',
  此配置不适用于当前设备: 'Este preset é para outro tipo de dispositivo',
  '此键盘没有“{name}”键，此配置未写入': 'Este teclado não tem a tecla “{name}”, então o preset não foi aplicado',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Este teclado não tem a tecla “{name}” ao lado do Shift esquerdo, então o preset não foi aplicado',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Este teclado não é compatível com o que está definido para a tecla “{name}”, então o preset não foi aplicado',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Este mouse não é compatível com tudo o que está definido no preset, então o preset não foi aplicado',
  此键盘没有对应的Fn层: 'Este teclado não tem essa camada Fn',
  请先连接设备: 'Conecte um dispositivo primeiro',
  设备尚未读取完成: 'O dispositivo ainda está sendo lido. Tente novamente em instantes.',
  '板载配置已切换，此配置未写入': 'O perfil mudou, então o preset não foi aplicado',
  '已选择其他设备，此配置未写入': 'Outro dispositivo foi escolhido, então o preset não foi aplicado',

  // Lists of works
  写入: 'Aplicar',
  写入当前使用的板载或Fn层: 'Aplicar ao perfil ou à camada Fn em uso',
  正在写入: 'Aplicando…',
  删除: 'Excluir',
  操作: 'Mais',
  download: 'Baixar',
  share: 'Compartilhar',
  report: 'Denunciar',
  rename: 'Renomear',
  edit: 'Editar',
  重命名成功: 'Nome alterado',
  重命名失败: 'Não foi possível alterar o nome',
  删除当前作品成功: 'Excluído',
  删除当前作品失败: 'Não foi possível excluir',
  '要删除“{name}”吗？': 'Excluir “{name}”?',
  删除后无法恢复: 'Não é possível desfazer esta ação.',
  数据表格加载失败: 'Não foi possível carregar a lista',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'O programa ou servidor que guarda a lista não respondeu ou enviou dados inválidos.',
  重新加载数据: 'Carregar novamente',
  还没有保存的灯效:
    'Nenhum efeito salvo para este teclado ainda. Crie um na guia “Pintar” e salve-o nas suas criações.',
  预览: 'Visualizar',
  预览失败: 'Este efeito está danificado e não pode ser mostrado',
  他人设置的按键: 'Teclas configuradas por outra pessoa',
  核对他人的按键:
    'Com este preset, estas teclas pressionam sozinhas tudo o que segue. Aplique-o só se é isso que você quer.',
  他人的宏: 'Macro de outra pessoa',
  核对他人的宏: 'Esta macro pressiona sozinha tudo o que segue. Baixe-a só se é isso que você quer.',
  还没有保存的配置:
    'Nada salvo ainda. Para salvar o que as teclas fazem, abra a lista de perfis na página “Teclado”, clique em “···” ao lado de um deles e escolha “Salvar como preset”.',
  还没有保存的鼠标配置:
    'Nada salvo ainda. Para salvar o que os botões fazem, abra a lista de perfis na página “Botões”, clique em “···” ao lado de um deles e escolha “Salvar como preset”.',

  作品已损坏: 'Esta criação está danificada',
  找不到对应的屏幕图片: 'Esta criação não existe mais',
  加载失败: 'Não foi possível carregar',
  请在灯光编辑页编辑后保存: 'Altere o efeito e depois salve-o',
  请在画布编辑后保存: 'Altere a imagem e depois salve-a',
}

/**
 * The two 核对 texts end their first sentence with "tudo o que segue", so the list of presses has to
 * appear below them; without it the user could not judge what someone else's preset or macro does.
 * The empty-list texts quote “Pintar”, “Teclado”, “Botões” and “Salvar como preset”, labels that
 * must be spelled as the interface shows them. Lowercase keys such as download and rename are
 * identifiers, not English wording to display.
 */
export default texts
