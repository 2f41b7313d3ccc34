/** Commands for the small screens of keyboards and receivers. Pictures have a pair for 16-bit colours and one for 24. */
export const screenCommands = {
  SETTFTLCDDATA: 37,
  SET_OLEDCLOCK: 40,
  SET_SCREEN_24BITDATA: 41,
  GETTFTLCDDATA: 165,
  GET_SCREEN_24BITDATA: 169,
  SET_FLASH_ERASE: 172,
  GET_SCREEN_VERSIONS: 173,
} as const
