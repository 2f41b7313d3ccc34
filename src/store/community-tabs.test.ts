/*
 * Runs the choice of community tabs over devices that differ in type, painted lights and screen.
 * For each row it checks the whole list in its order, then the tab that opens first, once with
 * lights remembered and once with macros.
 */
import { expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { communityTabsOf, firstCommunityTab } from './community-tabs'
import { 社区 } from './page-states'

const lightLayout = { isRgb: true, types: [{ type: 'LightUserPicture' }] }
const screen = { mode: '16', size: { w: 1, h: 1 } }
const { 灯效分享: lights, 动画分享: pictures, 配置分享: configs, 宏分享: macros } = 社区

it.each([
  [
    'a keyboard with everything',
    { type: 'keyboard', lightLayout, other: { screen } },
    [lights, pictures, configs, macros],
    lights,
  ],
  ['a plain keyboard', { type: 'keyboard' }, [configs, macros], configs],
  ['a mouse', { type: 'mouse' }, [configs, macros], macros],
  ['a receiver with a screen', { type: 'dongle', other: { screen } }, [pictures], pictures],
  ['a receiver without one', { type: 'dongle' }, [], undefined],
] as [string, object, 社区[], 社区 | undefined][])(
  '%s has its tabs, and begins with the one that concerns it most',
  (_, deviceType, tabs, first) => {
    const device = { deviceType } as unknown as DJ
    expect(communityTabsOf(device)).toEqual(tabs)
    // Remembered lights have no say of their own. A mouse has configs first in its list and still
    // opens macros, because its type overrides that.
    expect(firstCommunityTab(device, lights)).toBe(first)
    expect(firstCommunityTab(device, macros)).toBe(tabs.includes(macros) ? macros : first)
  },
)
