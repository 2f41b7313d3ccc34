/** Only their own editions offer their devices, and their web editions have servers of their own. */
export const companiesApart = [
  'ulverton',
  'Sorrelby',
  'Prindle',
  'CASHMOOR',
  'RENNOWIT',
  'CROLVENT',
  'Olgarest',
  'bellquist',
  'Hollomir',
  'WENDROCK',
  'Tobrenna',
]
