/*
 * Portuguese wording for getting and installing the IOT service, the small program that links
 * devices to the page. It covers a missing or outdated service, a device this version doesn't
 * recognise, and a step-by-step installation guide for Windows.
 */
import type { Texts } from '../tables'

/**
 * An outdated service has two texts because the remedy differs: web users download it, desktop
 * users get it with the next program version. “Next”, “Install” and “Finish” stay in English to
 * match the installer's buttons. {step} is a placeholder, so 2 gives "imagem da etapa 2". The
 * underscore in _30天内不再提示 lets the key go unquoted, as a name can't begin with a digit.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Atualizar o serviço IOT',
  下载驱动支持: 'Baixar o serviço IOT',
  当前IOT版本过低:
    'O serviço IOT, o pequeno programa que conecta seus dispositivos a esta página, está desatualizado. Baixe a versão mais recente.',
  当前IOT版本过低_桌面版:
    'Há uma versão mais recente do serviço IOT, o pequeno programa que conecta seus dispositivos. Ela vem com a próxima versão deste programa: busque atualizações.',
  下载驱动支持_提示文本:
    'Esta página se conecta aos seus dispositivos pelo serviço IOT, um pequeno programa neste computador, que não está respondendo. Inicie-o ou, se ainda não o tiver, instale-o. Depois, recarregue esta página.',
  '驱动支持由您的设备厂商提供下载。': 'O serviço IOT é oferecido pelo fabricante do seu dispositivo.',
  IOTPrompt_Windows: 'Serviço IOT para Windows',
  IOTPrompt_Mac: 'Serviço IOT para macOS',
  此版本不支持该设备: 'Esta versão não reconhece o dispositivo',
  此版本不支持该设备_提示文本: 'A versão web é mais recente e já o reconhece. Abra-a para configurar seu dispositivo.',
  不再提示: 'Não perguntar novamente',
  打开网页版: 'Abrir a versão web',
  关闭设备兼容性提示: 'Desativar o aviso de compatibilidade',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Quando esta versão não reconhecer um dispositivo, a versão web não será mais sugerida. Desativar o aviso?',
  确认关闭: 'Desativar',
  下载开始: 'Download iniciado',
  _30天内不再提示: 'Não perguntar por 30 dias',
  未检测到IOT_欢迎页: 'Serviço IOT não encontrado',
  IOT安装说明:
    'Esta página se conecta aos seus dispositivos pelo serviço IOT, um pequeno programa neste computador. Instale-o assim:',
  步骤: 'Etapa',
  下载内容: 'Downloads',
  'IOT安装指引步骤{step}截图': 'Instalação, imagem da etapa {step}',
  下载运行库: 'Bibliotecas de runtime',
  VC_redistx86exe32位: '32 bits',
  VC_redistx64exe64位: '64 bits',
  开始安装IOT: 'Instalar agora',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Na janela “Baixar o serviço IOT”, baixe o arquivo para o seu sistema operacional.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Abra o programa baixado, iot_vXXX.exe.',
  点击Next进行下一步: 'Clique em “Next”.',
  点击Install进行安装: 'Clique em “Install”.',
  点击Finish完成安装: 'Clique em “Finish”.',
  完成以后刷新网页即可进入驱动: 'Recarregue esta página.',
  安装时报错缺失VCRUNTIME140dll:
    'Se a instalação avisar que falta o VCRUNTIME140.dll, instale primeiro o runtime do Microsoft Visual C++ e tente novamente.',
}

/**
 * Importers see the table under the type declared above, not the literal's own.
 */
export default texts
