/** Receivers that are devices of their own, most of them with a screen, and tell their id when asked. */
export const selfIdentifyingDongles = [
  { vendorId: 0x3151, productId: 0x5007 },
  { vendorId: 0x3151, productId: 0x5020 },
  { vendorId: 0x3151, productId: 0x503f },
  { vendorId: 0x3151, productId: 0x5040 },
  { vendorId: 0x3151, productId: 0x504b },
  { vendorId: 0x374a, productId: 0xa329 },
]
