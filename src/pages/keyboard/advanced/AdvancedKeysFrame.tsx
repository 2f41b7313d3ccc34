/*
 * Chooses which advanced key pages the current device offers and shows them as side tabs. The
 * lists are built once at load, tabsOf picks one of them by the device, and the remembered tab
 * index is fitted to its length.
 */
import { useStoreReference } from '@/kit/render-hooks'
import { useOpenTab } from '@/kit/use-open-tab'
import type { AppStore } from '@/store/app-store'
import { hasSnapKeys } from '@/store/keys/key-pairs'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import { DksPage } from './DksPage'
import { MtPage } from './MtPage'
import { MdsPage, SnapKeyPage } from './PairPage'
import { TglPage } from './TglPage'

const snapKey: SideTab = { text: 'SnapKey', abbreviation: 'Snap Key', Panel: SnapKeyPage }
const holdAndTap: SideTab = { text: '按住_单击', abbreviation: 'MT', Panel: MtPage }

const withMagnets: SideTab[] = [
  { text: '动态键程', abbreviation: 'DKS', Panel: DksPage },
  holdAndTap,
  { text: '切换开关', abbreviation: 'TGL', Panel: TglPage },
  snapKey,
]
/**
 * Compared by identity: snapKey must be the very object that stands in withMagnets.
 */
const withoutSnapKey = withMagnets.filter(tab => tab !== snapKey)
const withoutMagnets: SideTab[] = [snapKey, holdAndTap, { text: 'MDS', abbreviation: 'MDS', Panel: MdsPage }]

function tabsOf(store: AppStore): SideTab[] {
  const device = store.getCurrentDevice()
  if (device.deviceType.other?.noMagneticSwitch) return withoutMagnets
  return hasSnapKeys(device) ? withMagnets : withoutSnapKey
}

/** Gives the key that is selected on the keyboard several functions, or binds it to another one. */
export default function AdvancedKeysFrame() {
  const tabs = useStoreReference(tabsOf)
  const [wanted, setWanted] = useOpenTab<number>('advanced keys', 0)
  // An index of 3, left from a list of four tabs, becomes 2 in a list of three; otherwise
  // SideTabFrame would read a tab that does not exist.
  return <SideTabFrame tabs={tabs} current={Math.min(wanted, tabs.length - 1)} onChange={setWanted} />
}
