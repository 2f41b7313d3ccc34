import type { Texts } from '../tables'

const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Buscar atualizações',
  获取中: 'Buscando…',
  固件升级说明:
    'Um novo firmware traz correções e novas funções. O dispositivo precisa estar conectado pelo cabo USB. A atualização leva um ou dois minutos.',
  固件升级功能需要切换到IOT模式是否切换:
    'O firmware só pode ser atualizado pelo serviço IOT, um pequeno programa neste computador que acessa os dispositivos sem o navegador. Ativá-lo agora?',
  切换至IOT驱动: 'Ativar',
  固件升级: 'Atualização do firmware',
  固件升级提示文本:
    'Há um novo firmware para o seu dispositivo. Até o fim da instalação, deixe o dispositivo conectado e mantenha esta janela aberta e em primeiro plano.',
  固件升级进度条文本: 'Instalando o firmware. Não desconecte o dispositivo e mantenha esta janela em primeiro plano.',
  固件升级未完成: 'A atualização não foi concluída',
  当前设备固件为最新无需升级: 'O firmware deste dispositivo está atualizado',
  升级模式只能在有线模式下进行: 'Para atualizar, conecte o dispositivo pelo cabo USB',
  获取不到版本: 'Nenhuma informação de versão encontrada',
  设备版本读取异常:
    'O dispositivo não informou a versão do firmware. Desconecte-o, conecte-o novamente e tente outra vez.',
  当前固件版本过低: 'Esta versão do aplicativo é antiga demais para o novo firmware. Atualize o aplicativo primeiro.',
  固件下载失败或文件已损坏:
    'Não foi possível baixar o firmware, ou o arquivo está danificado. Tente novamente mais tarde.',
  网络连接失败: 'Não foi possível acessar o servidor. Verifique sua conexão.',
  '服务器内部错误，请稍后重试': 'O servidor está com um problema. Tente novamente mais tarde.',

  // Recovery page
  救援模式提示文本1: 'Seu dispositivo pode ser recuperado',
  救援模式提示文本2:
    'Ele está aguardando um novo firmware, geralmente porque uma atualização foi interrompida.\nDigite o ID dele para baixar e instalar o firmware novamente. Depois, o dispositivo volta a funcionar como antes.',
  提示: 'Qual é o dispositivo?',
  请输入您的设备id: 'Digite o ID do seu dispositivo',
  这是升级中断的设备的ID: 'Este é o ID do dispositivo cuja atualização foi interrompida.',
  '升级曾中断的设备：{names}。': 'Dispositivos cuja atualização foi interrompida: {names}.',
  在哪里查看设备ID:
    'Com o dispositivo funcionando, a página “Mais” mostra o ID. Todos os dispositivos de um modelo têm o mesmo.',
  正在获取固件: 'Baixando o firmware…',
  未找到当前可升级的固件请检查ID: 'Não há firmware para este ID. Verifique-o.',
  未找到当前可升级的固件: 'Não há firmware para este dispositivo',
}

export default texts
