/*
 * Moves LWin to c1r5 and LAlt to the old LWin cell, so fn sets 10,3 at the new place and clears
 * the old one.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv186_uk_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'IsoBksl:_ c1r5:LWin LWin:LAlt LAlt:_',
  fn: 'LWin:10,3 LAlt:_',
  mac: 'F3:LCtl+Up+_ F4:F11 F5:LWin+LSh+C F6:LWin+Space Del:0,0,3 Equal:0,0,3 c13r2:13,1 LWin:_ RCtl:18,0,227,44',
} satisfies KeyboardVariant
