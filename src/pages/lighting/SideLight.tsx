import { LightParamPanel } from '@/kit/LightParamPanel'

/** The modes of the light strip at the side. */
export const SideLight = () => <LightParamPanel type="sideLight" />
