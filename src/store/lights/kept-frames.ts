/** The frames of a drawing that are saved or written, once `now` are too. A frame is never changed, but replaced. */
export const keptAmong = <Frame>(all: readonly Frame[], kept: readonly Frame[], now: readonly Frame[]) =>
  all.filter(frame => kept.includes(frame) || now.includes(frame))

export const areKept = <Frame>(all: readonly Frame[], kept: readonly Frame[]) =>
  all.length === kept.length && all.every((frame, i) => frame === kept[i])
