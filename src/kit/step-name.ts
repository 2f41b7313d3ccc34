import { getString, joined } from '@/languages/strings'

/** Names a button that changes a number by one step. */
export const nameOfStep = (number: string, step: '增加' | '减少'): string =>
  joined(number, getString('，'), getString(step))
