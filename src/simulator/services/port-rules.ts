import { commonHidPort, iotManagerPort, rhythmPort, screenCapturePort } from '@/common/local-ports'

/** Ports on which local services run beside those of this machine. */
export interface ServicePorts {
  hid: number
  manager: number
  sound: number
  display: number
}

/** Lets a browser find them at their usual addresses. */
export const rulesFor = ({ hid, manager, sound, display }: ServicePorts) => [
  `MAP 127.0.0.1:${commonHidPort} 127.0.0.1:${hid}`,
  `MAP 127.0.0.1:${iotManagerPort} 127.0.0.1:${manager}`,
  `MAP 127.0.0.1:${rhythmPort} 127.0.0.1:${sound}`,
  `MAP 127.0.0.1:${screenCapturePort} 127.0.0.1:${display}`,
]
