import { LightParamPanel } from '@/kit/LightParamPanel'

/** The modes of the main light. */
export const LightEffects = () => <LightParamPanel type="light" />
