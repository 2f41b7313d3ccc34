const holds = new Set<{ devAddr: string }>()

/** Keeps the host from sending colours to a device that is busy with something else. Answers how to end it. */
export function holdHostLighting(devAddr: string): () => void {
  const hold = { devAddr }
  holds.add(hold)
  return () => void holds.delete(hold)
}

export const isHostLightingHeld = (devAddr: string) => [...holds].some(hold => hold.devAddr === devAddr)

export async function withoutHostLighting<T>(devAddr: string, work: () => Promise<T>): Promise<T> {
  const release = holdHostLighting(devAddr)
  try {
    return await work()
  } finally {
    release()
  }
}
