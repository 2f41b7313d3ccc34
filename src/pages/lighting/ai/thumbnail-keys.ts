/**
 * Works out where each key of a small keyboard picture stands, from compact rows of text. Entries
 * are split at white space, which lets a row run over two lines, and then at tildes into code,
 * label and an optional width. Each key starts one gap after the one before it, so the order of
 * entries sets the positions.
 */
interface ThumbnailKey {
  id: string
  label: string
  left: number
  top: number
  width: number
}

export const thumbnailSize = { width: 150, height: 104 }
/** Height of every key, and width of most. */
export const KEY_SIZE = 7.944
const GAP = 0.467
/**
 * The first row ends at about 142.52 of 150, which leaves nearly the same margin on the right as
 * on the left.
 */
const [LEFT, TOP] = [7.48, 31]

/** Code, label and width of the keys, row by row. */
const rows = [
  String.raw`Escape~Esc Digit1~1! Digit2~2@ Digit3~3# Digit4~4$ Digit5~5% Digit6~6^ Digit7~7& Digit8~8* Digit9~9( Digit0~0)
    Minus~-_ Equal~=+ Backspace~Backspace~17.29 Home~Home`,
  String.raw`Tab~Tab~13.084 KeyQ~Q KeyW~W KeyE~E KeyR~R KeyT~T KeyY~Y KeyU~U KeyI~I KeyO~O KeyP~P BracketLeft~[{
    BracketRight~]} Backslash~\|~12.15 Delete~Delete`,
  String.raw`CapsLock~Caps~14.486 KeyA~A KeyS~S KeyD~D KeyF~F KeyG~G KeyH~H KeyJ~J KeyK~K KeyL~L Semicolon~;: Quote~'"
    Enter~Enter~19.159 PageUp~PgUp`,
  String.raw`ShiftLeft~Shift~16.822 KeyZ~Z KeyX~X KeyC~C KeyV~V KeyB~B KeyN~N KeyM~M Comma~,< Period~.> Slash~/?
    ShiftRight~Shift~16.822 ArrowUp~↑ PageDown~PgDn`,
  String.raw`ControlLeft~LCtrl~9.346 MetaLeft~LWin~9.346 AltLeft~LAlt~9.346 Space~Space~56.075 AltRight~RAlt~9.346
    Fn~Fn~9.346 ~~4.206 ArrowLeft~← ArrowDown~↓ ArrowRight~→`,
]

function keysIn(row: string, index: number): ThumbnailKey[] {
  const top = TOP + index * (KEY_SIZE + GAP)
  // Starts one gap early, so that the first key lands exactly on `LEFT`. Tab then ends at 20.564
  // and KeyQ begins at 21.031.
  let right = LEFT - GAP
  return row.split(/\s+/).map(entry => {
    // The entry without a code still takes up its width, which pushes the arrows to the right; it
    // is filtered out afterwards.
    const [id, label, wanted] = entry.split('~')
    const width = Number(wanted ?? KEY_SIZE)
    const left = right + GAP
    right = left + width
    return { id, label, left, top, width }
  })
}

/** The keys of a small keyboard, for effects that come without a picture. */
export const aiThumbnailKeyLayout = rows.flatMap(keysIn).filter(({ id }) => id)
