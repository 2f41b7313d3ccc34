/*
 * Finds the family that drives a device without keys from its catalog name. The table is written
 * by family, which keeps related names together; it is turned round once, when the module loads,
 * into a map from name to family that the exported lookup reads.
 */
import type { PlainFamily } from '@/device/core/device-model'

/** Catalog names of devices without keys, by the class that drives them. */
const names: Record<PlainFamily, string[]> = {
  CommonDongle: [
    'commonDongle',
    'mouse_pan1080_qv179_3950_1k_8k',
    'dangle_qv166_8k',
    'dangle_qv758',
    'common_dangle',
    'dangle_qv281_qv357_3950_8k_8k',
    'dangle_qv530_3395_1k_8k',
    'dangle_qv324_3950_d_screen_8k',
    'dangle_qv759_screen_1k',
    'pan1080_qv705_qv851_3311_qv424_screen_1k',
    'dangle_pan1080_qv324_qv705_vennick_new_lcd_screen_8k',
    'dangle_pan1080_qv281_qv282_3395_1k_8k',
    'dangle_pan1080_qv285_3950_1k_8k',
    'dangle_pan1080_qv294_3950_qj068_1k_8k',
    'dangle_pan1080_qv281_qv357_3395_b',
    'dangle_pan1080_qv281_qv424_3311',
    'dangle_pan1080_qv760_screen_8k',
  ],
  CommonDgCh585: [
    'commonDgCh585',
    'dangle_kv6601_qv176_qv351_3311_screen',
    'dangle_kv6608_qv395_3950_8k_8k',
    'dangle_kv6608_qj046_qv148_8k_led_screen_dongle',
    'dangle_kv6601_dfn10_qv759_screen_1k',
    'dangle_kv6608_qv377_qj046_qv357_screen_8k',
    'dangle_kv6608_qfn48_qj046_qv667_qj046_qv357_light_led_3950_8k_8k_3m',
  ],
  commonAudio: ['commonAudio'],
  Kv5088Help: ['helpKv5088'],
  Pan108KBRFHelp: ['pan108kbrfhelp'],
  HelpYc3123: ['helpYc3123'],
  Kv6609Help: ['helpKv6609'],
  KV6602Help: ['helpKV6602'],
  KV5088_YC3121Help: ['helpKV5088_YC3121'],
  YzwHelp: ['YzwHelp'],
  MouseCh585help: ['helpMSCH585'],
  Mousehelp: ['helpMouse'],
  Mouse8khelp: ['helpMouse8K'],
  Donglehelp: ['helpDongle'],
  DongleCh585help: ['helpDgCH585'],
}

/**
 * Object.entries gives its keys back as plain strings, hence the cast to PlainFamily. A name must
 * stand under one family: if it were listed twice, the later entry would win without an error.
 */
const families = new Map(
  Object.entries(names).flatMap(([family, list]) => list.map(name => [name, family as PlainFamily] as const)),
)

/**
 * The match is exact, including case, and an unlisted name gives undefined, so callers must handle
 * that result.
 */
export const plainFamilyOf = (name: string) => families.get(name)
