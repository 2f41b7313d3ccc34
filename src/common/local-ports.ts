/** The local ports of the native programs that run beside the application. */
export const commonHidPort = 3838
export const rhythmPort = 3839
export const screenCapturePort = 3840
export const systemInfoPort = 3850

/** An older driver program listens here and would take the devices away. */
export const olderDriverPort = 3814

/** Installed managers decide this one: a build takes another with the setting VITE_IOT_MANAGER_PORT. */
export const iotManagerPort = Number(import.meta.env?.VITE_IOT_MANAGER_PORT ?? 3860)

/** Under this name the web edition's browser keeps whether devices are reached through those programs. */
export const USES_SERVICES = 'IOTSwitch'
