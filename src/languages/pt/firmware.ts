/*
 * Portuguese wording for firmware updates and for recovering a device whose update was
 * interrupted. The strings follow the update from the check through download and transfer to the
 * result, with separate texts for each point where it can stop. The recovery part then asks for
 * the device's ID, because a device waiting for firmware is looked up by that ID. Updates go
 * through the IOT service and need the USB cable, and the texts tell the user so before anything
 * starts.
 */
import type { Texts } from '../tables'

/**
 * Keep apart the failures that leave the device unchanged and those after writing: "Nada foi
 * alterado" must not appear where firmware has already been installed, since the user's next step
 * differs. The general failure text ends in a space, so a reason placed right after it, such as "A
 * transferência foi interrompida.", reads as a new sentence. {names} takes the list of devices
 * whose update was interrupted. “Mais” is quoted in several texts as the page to return to, so its
 * label must read the same there.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Buscar atualizações',
  获取中: 'Buscando…',
  固件升级说明:
    'Um novo firmware traz correções e novas funções. O dispositivo precisa estar conectado pelo cabo USB. A atualização leva um ou dois minutos.',
  固件升级功能需要切换到IOT模式是否切换:
    'O firmware só pode ser atualizado pelo serviço IOT, um pequeno programa neste computador que acessa os dispositivos sem o navegador. Ativá-lo agora?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'A página será recarregada. Depois, volte a “Mais” e busque outra vez.',
  切换至IOT驱动: 'Ativar',
  固件升级: 'Atualização do firmware',
  固件升级提示文本:
    'Há um novo firmware para o seu dispositivo. Até o fim da instalação, deixe o dispositivo conectado e mantenha esta janela aberta e em primeiro plano.',
  '正在向设备写入图片，完成后开始': 'Ainda há imagens sendo enviadas para o dispositivo. Isto começa quando terminar.',
  固件升级进度条文本: 'Instalando o firmware. Não desconecte o dispositivo e mantenha esta janela em primeiro plano.',
  固件升级未完成: 'A atualização não foi concluída',
  当前设备固件为最新无需升级: 'O firmware deste dispositivo está atualizado',
  '此设备有新固件，但本程序无法写入':
    'Há um firmware mais recente para este dispositivo, mas este programa não consegue instalá-lo',
  升级模式只能在有线模式下进行: 'Para atualizar, conecte o dispositivo pelo cabo USB',
  获取不到版本: 'Nenhuma informação de versão encontrada',
  设备版本读取异常:
    'O dispositivo não informou a versão do firmware. Desconecte-o, conecte-o novamente e tente outra vez.',
  当前固件版本过低: 'Esta versão do programa é antiga demais para o novo firmware. Atualize o programa primeiro.',
  固件下载失败或文件已损坏:
    'Não foi possível baixar o firmware, ou o arquivo está danificado. Tente novamente mais tarde.',
  网络连接失败: 'Não foi possível acessar o servidor. Verifique sua conexão.',
  '服务器内部错误，请稍后重试': 'O servidor está com um problema. Tente novamente mais tarde.',
  固件升级完成: 'Firmware atualizado',
  '固件升级失败!(升级失败请插拔重试)':
    'Não foi possível atualizar o firmware. Desconecte o dispositivo, conecte-o e tente novamente. ',
  设备没有接受新固件: 'O dispositivo não aceitou o novo firmware.',
  '固件文件不适用于此设备，设备未作任何更改': 'Este firmware não é para o seu dispositivo. Nada foi alterado.',
  设备没有进入升级模式: 'O dispositivo não entrou no modo de atualização.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Outro dispositivo está no modo de atualização, por isso nada foi instalado. Desconecte primeiro esse outro.',
  固件传输中断: 'A transferência foi interrompida.',
  升级过程中找不到设备: 'O dispositivo foi desconectado durante a atualização.',
  屏幕没有进入升级模式: 'A tela não entrou no modo de atualização.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'O dispositivo não confirmou as novas imagens da tela. Desconecte-o, conecte-o novamente e busque atualizações outra vez.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'O firmware foi instalado, mas o dispositivo não se reconectou. Desconecte-o e conecte-o novamente.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'O firmware foi instalado, mas o dispositivo não informa a versão esperada. Desconecte-o, conecte-o novamente e busque atualizações outra vez. Se a mesma atualização aparecer de novo, o arquivo do servidor está errado.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Uma atualização foi interrompida e uma parte deste dispositivo está sem firmware. Busque atualizações na página “Mais” para concluí-la.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Uma atualização de firmware foi interrompida. Se um dispositivo não funciona mais, conecte-o pelo serviço IOT: lá ele pode ser recuperado.',
  救援模式提示文本1: 'Seu dispositivo pode ser recuperado',
  救援模式提示文本2:
    'Ele está aguardando um novo firmware, geralmente porque uma atualização foi interrompida.\nDigite o ID dele para baixar e instalar o firmware novamente. Depois, o dispositivo volta a funcionar como antes.',
  提示: 'Qual é o dispositivo?',
  请输入您的设备id: 'Digite o ID do seu dispositivo',
  这是升级中断的设备的ID: 'Este é o ID do dispositivo cuja atualização foi interrompida.',
  '升级曾中断的设备：{names}。': 'Dispositivos cuja atualização foi interrompida: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Se você não desconectou o dispositivo desde então, desconecte-o e conecte-o novamente antes de continuar.',
  在哪里查看设备ID:
    'Com o dispositivo funcionando, a página “Mais” mostra o ID. Todos os dispositivos de um modelo têm o mesmo.',
  正在获取固件: 'Baixando o firmware…',
  未找到当前可升级的固件请检查ID: 'Não há firmware para este ID. Verifique-o.',
  未找到当前可升级的固件: 'Não há firmware para este dispositivo',
}

/**
 * With the annotation on the constant, a value of the wrong type is reported at its own entry
 * above and not at the places that import the table.
 */
export default texts
