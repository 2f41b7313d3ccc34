import edition from '@edition/CONFIG.json' with { type: 'json' }
import { companiesApart } from './companies-apart'

/** Programs for other purposes than a product's own build may offer every device: VITE_DEVICES=all-devices. */
const offersAllDevices = import.meta.env?.VITE_DEVICES === 'all-devices'

export const editionConfig = { currentCompany: edition.company }

/** Whether the edition's users have accounts, and share their works with each other. */
export const hasCommunity = !('newSingleDriver' in edition && edition.newSingleDriver)

export const gatedCompanies = offersAllDevices ? [] : companiesApart

export const isGatedEdition = gatedCompanies.includes(editionConfig.currentCompany)

const excludedDisplayNames = offersAllDevices ? [] : ['Hadlemore']

/** Whether this edition hides a device from its users. */
export const isHidden = (device: { company: string; displayName: string }) =>
  excludedDisplayNames.includes(device.displayName) || (!isGatedEdition && gatedCompanies.includes(device.company))
