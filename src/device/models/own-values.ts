/** Preset colours that several models share, by their code and named by what sets them apart. */
export const orangePalette = [0xff0000, 0x00ff00, 0x0000ff, 0xff5500, 0x7700ff, 0xffff00, 0xffffff]
export const turquoisePalette = [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0x7700ff, 0x00ffee, 0xffffff]
export const violetPalette = [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0xd25dea, 0x00ffff, 0xffffff]
export const coralPalette = [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0xff505a, 0x00ffff, 0xffffff]
export const purplePalette = [0xff0000, 0x00ff00, 0x0000ff, 0x00ffee, 0xffa500, 0xffff00, 0x800080, 0xffffff]

/** What most side lights show in the modes that stand for one steady colour each. */
export const steadyColours = [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff, 0xffffff]

export const modesWithoutSnake = ['LightOff', 'LightAlwaysOn', 'LightBreath', 'LightNeon', 'LightWave']
export const modesWithoutMusic = [...modesWithoutSnake, 'LightSnake']

export const hallColourways = [
  'Quillane',
  'Borvette',
  'Tamsinel',
  'Vostrelle',
  'Drennavy',
  'Tervalun',
  'Lindevar',
  'Orsabine',
]
