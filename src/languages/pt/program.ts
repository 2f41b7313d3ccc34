/*
 * Supplies the Portuguese texts for the desktop program's own page: its version, updates, start
 * with the system and the warning on closing. The update texts follow the process from finding a
 * version through downloading and installing to the restart.
 */
import type { Texts } from '../tables'

/**
 * Each 更新失败 entry ends with "Nada foi alterado.", as does the one for an incomplete download. They
 * therefore fit only failures that happen before program files are replaced; a later failure needs
 * a text of its own. 更新程序提示文本 opens with "Ela", which has no noun in its own sentence and reads
 * properly only after a title such as "Nova versão".
 */
const texts: Texts<'program'> = {
  程序: 'Programa',
  版本: 'Versão',
  检查: 'Verificar',
  检查更新: 'Buscar atualizações',
  程序更新说明: 'A nova versão é iniciada automaticamente. Suas configurações são mantidas.',
  此版本不支持自动更新: 'Esta versão não se atualiza sozinha.',
  发现新版本: 'Nova versão',
  更新程序提示文本:
    'Ela será baixada e instalada, o que pode levar alguns minutos. Depois, o programa é reiniciado. Suas configurações são mantidas.',
  立即更新: 'Atualizar agora',
  正在更新程序: 'Atualizando',
  正在更新程序_提示文本: 'O programa será reiniciado quando terminar.',
  驱动升级成功将自动重启: 'A nova versão está instalada e será iniciada em instantes.',
  '正在写入固件，请等待完成后再更新': 'O firmware está sendo instalado. Espere terminar para atualizar.',
  驱动未拖到Applications目录下无法进行更新: 'Mova primeiro o programa para a pasta Aplicativos e depois atualize-o.',
  当前驱动版本为最新无需升级: 'Esta é a versão mais recente',
  当前驱动过低无法进行更新: 'Esta versão é antiga demais para se atualizar sozinha. Instale a nova manualmente.',
  升级失败无法获取升级数据: 'Não foi possível baixar a atualização por completo. Nada foi alterado.',
  '更新失败：更新包的签名无效，可能已被篡改': 'A atualização não vem do fabricante. Nada foi alterado.',
  '更新失败：更新包属于其他版本的程序': 'A atualização é de outra edição do programa. Nada foi alterado.',
  '更新失败：更新包已损坏': 'A atualização está danificada. Nada foi alterado.',
  '更新失败：磁盘空间不足': 'Não há espaço suficiente no disco. Nada foi alterado.',
  '更新失败：没有写入程序文件夹的权限': 'Não é possível gravar na pasta do programa. Nada foi alterado.',
  '更新失败：程序文件正被其他程序占用': 'Outro programa está usando arquivos deste. Nada foi alterado.',
  设备兼容性提示: 'Aviso de compatibilidade',
  设备兼容性提示说明: 'Sugere a versão web, mais recente, quando esta não reconhece um dispositivo.',
  开机自动启动: 'Iniciar com o sistema',
  开机自动启动说明: 'O programa abre minimizado na bandeja do sistema.',
  '有内容尚未保存，关闭程序后会丢失':
    'Parte do seu trabalho não foi salva. Ela será perdida quando o programa for fechado.',
  退出: 'Sair',
}

/**
 * The keys must match character for character, including the full-width colon and comma: '更新失败：'
 * with an ASCII colon would be a different key and would not find its text.
 */
export default texts
