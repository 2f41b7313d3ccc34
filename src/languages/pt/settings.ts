/*
 * Holds the Portuguese texts for keyboard and mouse settings, the factory reset and the choice
 * between the browser and the IOT service as the way to the devices.
 */
import type { Texts } from '../tables'

/**
 * The sleep labels end in "após" because a duration has to follow them. '2.4G休眠时间' needs quotes
 * since a property name cannot begin with a digit followed by letters. Keyboard and mouse have
 * separate reset texts because they list different losses: actuation points and effects for one,
 * buttons and recoil tables for the other. Both say that saved presets are kept.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Repouso em 2.4 GHz após',
  蓝牙休眠时间: 'Repouso em Bluetooth após',
  蓝牙深度休眠时间: 'Repouso profundo em Bluetooth após',
  按键去抖: 'Debounce',
  按键去抖说明: 'Aumente se um só toque digitar duas vezes.',
  键盘配色: 'Cores do teclado',
  星耀白: 'Branco estelar',
  利刃银: 'Prata lâmina',
  暮蝶粉: 'Rosa crepúsculo',
  自动识别系统: 'Detectar o sistema operacional',
  自动识别系统说明: 'O teclado se adapta sozinho ao Windows e ao macOS.',
  防误触保护: 'Proteção contra toques acidentais',
  防误触模式说明: 'Ignora teclas em que você só esbarra.',
  低功耗模式: 'Modo de baixo consumo',
  低功耗模式说明: 'A bateria dura mais.',
  低功耗模式提示文本: 'A bateria dura mais, mas enquanto isso a iluminação não pode ser alterada. Ativar?',
  恢复出厂设置说明: 'Desfaz tudo o que você configurou neste teclado.',
  恢复出厂设置提示文本:
    'Todos os perfis, funções das teclas, pontos de atuação e efeitos deste teclado voltarão ao padrão de fábrica. Os presets salvos são mantidos.',
  设备已恢复出厂设置: 'O dispositivo voltou às configurações de fábrica',
  恢复鼠标出厂设置说明: 'Desfaz tudo o que você configurou neste mouse.',
  恢复鼠标出厂设置提示文本:
    'Todos os perfis, botões, tabelas de recuo e outras configurações deste mouse voltarão ao padrão de fábrica. Os presets salvos são mantidos.',
  立即恢复: 'Restaurar',
  正在恢复: 'Restaurando…',

  // The way to the devices
  驱动支持: 'Serviço IOT',
  正在使用驱动支持:
    'Seus dispositivos se conectam pelo serviço IOT, um pequeno programa neste computador. Ele também atualiza o firmware e guarda seus presets.',
  未使用驱动支持:
    'Seus dispositivos se conectam pelo navegador. Para atualizar o firmware e salvar presets, é preciso o serviço IOT, um pequeno programa neste computador.',
  启用IOT驱动: 'Ativar',
  关闭IOT驱动: 'Desativar',
  关闭IOT驱动提示文本:
    'O navegador passa a conectar seus dispositivos e pede que você os escolha novamente. As atualizações de firmware e os presets salvos ficam indisponíveis até você ativar o serviço IOT de novo.',
}

/**
 * 正在使用驱动支持 and 未使用驱动支持 describe opposite states, so one of them at a time applies. What the first
 * says the service does, the second says is missing without it.
 */
export default texts
