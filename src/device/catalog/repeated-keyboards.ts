/*
 * Turns a table of names into catalog entries by copying entries that exist already. `repetitions`
 * is keyed by the name of the keyboard to copy; `repeatedKeyboards` looks that name up in the list
 * it is given and lays the id, name and display name of each row over a copy. Only the language
 * option is worked out anew, by `languageOf` from the row's own name. The entries to copy
 * therefore have to be built before the call, and the result holds just the new ones, not those
 * passed in.
 */
import type { DeviceCatalogEntry, KeyboardLanguage } from '@/device/core/catalog-types'

/**
 * Display names may repeat, even within a group: 20820 and 20821 both show QV301, so rows are told
 * apart by id and name. Ids don't follow the order of the groups, as 20801 stands far below 20858,
 * so a new one has to be compared with the whole table and not just with the last row.
 */
type Repetition = [id: number, name: string, displayName: string]

/**
 * Keyboards whose own keys nobody has told: each counts as the same as another one, by whose name they stand here. Its file
 * in `models` names that one too. Once its keys are known, it gets a row of its own, with the same id, and layers.
 */
export const repetitions: Record<string, Repetition[]> = {
  kv1086_qj053_3m_1k: [[20800, 'kv1086_stellow_qv422_b_3m_1k', 'QV422']],
  kv5088_qj003_1m_8k_kv1049es: [
    [20802, 'kv5088_qj001_qj015_qv183_8k_1k', 'QV183'],
    [20803, 'kv5088_qj001_qv376_68_pro_v2_1m_8k_v400', 'QV376 Pro V2'],
    [20804, 'kv5088_qj001_qv559_8k_dm', 'QV559'],
    [20805, 'kv5088_qj001_qv607_white_3m_8k_8k', 'QV607'],
    [20815, 'kv5088_qj017_qv436_1m_8k', 'QV436'],
    [20816, 'kv5088_qj017_qv642_1m_8k', 'QV642'],
    [20818, 'kv5088_qj018_qv057_1m_8k', 'QV057'],
    [20819, 'kv5088_qj018_qv251_1m_8k', 'QV251'],
    [20820, 'kv5088_qj021_qv301_8k_0001', 'QV301'],
    [20821, 'kv5088_qj021_qv301_8k_0001_dm', 'QV301'],
    [20822, 'kv5088_qj026_qv364_qv365_3m_8k_8k', 'QV364'],
    [20823, 'kv5088_qj026_qv408_3m_8k_8k', 'QV408'],
    [20824, 'kv5088_qj026_qv679_3m_8k_8k', 'QV679'],
    [20830, 'kv5088_qj039_qv735_kv1049e_1m_8k', 'QV735'],
    [20836, 'kv5088_qv542_3m_8k_8k', 'QV542'],
    [20837, 'kv5088_qv576_dm_8k', 'QV576'],
    [20838, 'kv5088_qv624_8k_1k_002', 'QV624'],
    [20840, 'kv5088_qv718_dm_8k', 'QV718'],
    [20858, 'qv648_rgb_3m_v500', 'QV648'],
  ],
  kv5088_qj003_qv217_us_3m_32k: [[20806, 'kv5088_qj003_qv217_us_quinlode_us_3m_8k', 'QV217 US']],
  kv5088_qj003_qv257_3m_8k_8k: [[20807, 'kv5088_qj003_qv257_b_us_3m_8k_8k', 'QV257 US']],
  kv5088_qj013_qv039_pro_8k_1k_3m: [[20833, 'kv5088_qj064_qv039_b_1m_8k_kv1049es', 'QV039']],
  kv5088_qj013_qv103_dm_8k_uk: [[20808, 'kv5088_qj013_qv103_dm_8k', 'QV103']],
  kv5088_qj013_qv142_uk_1m_8k: [[20809, 'kv5088_qj013_qv142_b_uk_1m_8k', 'QV142 UK']],
  kv5088_qj016_qv034_qv035_3m_8k_8k: [[20811, 'kv5088_qj016_qv034_pro_a_3m_8k_1k', 'QV034 Pro']],
  kv5088_qj017_qj023_qv170_a_1m_8k: [[20814, 'kv5088_qj017_qv170_b_1m_8k', 'QV170']],
  kv5088_qj017_qv049_1m_8k: [[20812, 'kv5088_qj017_qv049_p_1m_8k', 'QV049']],
  kv5088_qj017_qv078_c_1m_8k: [[20813, 'kv5088_qj017_qv078_3m_8k_8k', 'QV078']],
  kv5088_qj017_qv211_uk_1m_8k: [[20828, 'kv5088_qj039_qv416_uk_b_3m_8k_1k', 'QV416 UK']],
  kv5088_qj018_qv038_1m_8k: [[20817, 'kv5088_qj018_qv038_qv619_1m_8k', 'QV038']],
  kv5088_qj018_qv038_qv509_qj091_b_uk_1m_8k: [[20839, 'kv5088_qv626_uk_kv1049es', 'QV626 UK']],
  kv5088_qj026_qj027_qv232_qv369_6701_kv1049e_1m_8k: [
    [20801, 'kv5088_0001_qj026_qv232_qj062_qv233_max_3m_8k_8k', 'QV232 Max'],
    [20832, 'kv5088_qj059_qv232_qv279_dm_8k_0001', 'QV232'],
  ],
  kv5088_qj039_maldrin_qv171_qv172_1m_8k: [
    [20826, 'kv5088_qj039_qj088_qv172_a_1m_8k', 'QV172'],
    [20827, 'kv5088_qj039_qj088_qv172_c_1m_8k', 'QV172'],
  ],
  kv5088_qj056_qv205_3m_8k: [[20831, 'kv5088_qj056_qv205_b_3m_8k_1k', 'QV205']],
  kv5088_qj108_qv637_v1_1m_8k: [[20834, 'kv5088_qj108_qv637_1m_8k', 'QV637']],
  kv5088_qv027_1m_8k_hall: [[20825, 'kv5088_qj029_qv027_v2_hall_3m_8k_1k_kv1049es_rt0_005', 'QV027 V2']],
  kv5088_qv136_dm_8k_002: [[20835, 'kv5088_qv136_dm_8k_002_nolight', 'QV136']],
  kv6602_qj017_qv114_3m: [
    [20841, 'kv6602_qj019_qv175_3m_1k_1k', 'QV175'],
    [20842, 'kv6602_qj019_qv599_3m_1k', 'QV599'],
    [20843, 'kv6602_qj037_qv628_3m_1k_1k', 'QV628'],
    [20844, 'kv6602_qv047_3m', 'QV047'],
    [20845, 'kv6602_yc_qv283_3m_1k_1k_argb_kb_v100', 'QV283'],
  ],
  kv6609_stellow_qv109_84_3m_8k_8k: [
    [20846, 'kv6609_qj001_qv111_3m_8k_8k', 'QV111'],
    [20847, 'kv6609_qj004_qv085_qv545_3m_8k_8k', 'QV085'],
    [20848, 'kv6609_qj044_qv328_8k_8k_3m', 'QV328'],
    [20849, 'kv6609_qj074_qv643_8k_8k_3m', 'QV643'],
    [20850, 'kv6609_qv477_8k', 'QV477'],
  ],
  pan1086_qv062_qj025_qv063_3m: [
    [20853, 'pan1086_qv062_qv363_soc', 'QV062'],
    [20854, 'pan1086_qv062_qv450_3m', 'QV062'],
  ],
  pan1086_qv535_soc: [
    [20851, 'pan1086_bexmoor_qv278_3m_1k', 'QV278'],
    [20852, 'pan1086_qj053_qv578_68_b_3m', 'QV578'],
    [20855, 'pan1086_qv175_soc', 'QV175'],
    [20856, 'pan1086_qv422_soc', 'QV422'],
    [20857, 'pan1086_qv640_soc', 'QV640'],
  ],
  yc3121_qj003_qv181_uk_3m: [
    [20859, 'yc3121_qj003_qv181_3m', 'QV181'],
    [20860, 'yc3121_qj003_qv181_qv722_3m_rgb_soc_v100', 'QV181'],
    [20861, 'yc3121_qj003_qv181_soc', 'QV181'],
  ],
  yc3121_qj003_qv217_qv380_3m: [
    [20862, 'yc3121_qj003_qv217_qj072_qv319_3m_soc', 'QV217'],
    [20863, 'yc3121_qj003_qv217_qv693_3m', 'QV217'],
    [20865, 'yc3121_qj036_qv217_soc', 'QV217'],
  ],
  yc3121_qj054_qv192_pro_c_3m: [[20867, 'yc3121_qj048_qv192_b_3m', 'QV192']],
  yc3121_qv098_qv099_dm_v300: [[20871, 'yc3121_qv098_68k_dm_hall_v300', 'QV098']],
  yc3121_qv124_soc: [[20872, 'yc3121_qv124_soc_uk', 'QV124 UK']],
  yc3121_qv217_qv314_dm_hall: [[20874, 'yc3121_qv314_dm_hall', 'QV314']],
  yc3121_qv387_soc: [
    [20864, 'yc3121_qj004_qv622_soc', 'QV622'],
    [20866, 'yc3121_qj048_qv076_b_3m', 'QV076'],
    [20868, 'yc3121_qj048_qv641_b_3m', 'QV641'],
    [20870, 'yc3121_qv040_soc', 'QV040'],
    [20873, 'yc3121_qv268_soc', 'QV268'],
    [20875, 'yc3121_qv439_soc', 'QV439'],
    [20876, 'yc3121_qv666_dm_hall', 'QV666'],
    [20877, 'yc3121_qv695_soc', 'QV695'],
  ],
  yc3123_qj002_qv003_qv004_3m_1k: [[20878, 'yc3123_qj002_qv003_qv715_core_3m_1k', 'QV003']],
  yc3123_qj003_qv252_3m_1k: [
    [20881, 'yc3123_qj017_qv070_3m_1k', 'QV070'],
    [20883, 'yc3123_qj019_qv422_1_3m_1k', 'QV422'],
    [20884, 'yc3123_tansiver_qv582_3m_1k', 'QV582'],
  ],
  yc3123_qj004_qv071_mx_b_1m_1k: [[20879, 'yc3123_qj004_qv071_mx_d_3m_1k', 'QV071']],
  yc3123_qj004_qv087_soc_uk: [[20880, 'yc3123_qj004_qv087_soc', 'QV087']],
  yc3123_qj019_qv337_v2_3m_1k: [[20882, 'yc3123_qj019_qv337_v1_3m_1k', 'QV337']],
  yc580_qv059: [
    [20885, 'yc500_qv076_soc', 'QV076'],
    [20886, 'yc500_qv245_soc', 'QV245'],
    [20887, 'yc500_qv258_soc', 'QV258'],
    [20888, 'yc500_qv337_soc', 'QV337'],
    [20889, 'yc500_qv414_dm', 'QV414'],
    [20890, 'yc500_qv414_soc', 'QV414'],
    [20891, 'yc500_qv549_soc', 'QV549'],
    [20892, 'yc500_qv606', 'QV606'],
    [20893, 'yc580_orbaste', 'orbaste'],
    [20894, 'yc580_qv606', 'QV606'],
    [20895, 'yc580_qv630', 'QV630'],
    [20896, 'yc580_qv630_dm', 'QV630'],
  ],
  yzw_qv196_qv197_soc: [
    [20897, 'yzw_qv245_dm', 'QV245'],
    [20898, 'yzw_qv250', 'QV250'],
    [20899, 'yzw_qv414_dm', 'QV414'],
    [20900, 'yzw_qv691', 'QV691'],
  ],
}

/** What is on its keys follows from its own name, whatever country the other one is for. */
const languageOf = (name: string): KeyboardLanguage | undefined => (/_uk(_|$)/.test(name) ? 'englishUK' : undefined)

/**
 * Joins the groups into one flat list, in the order of the table. Row 20897, for example, copies
 * 'yzw_qv196_qv197_soc': given the entry with id 4037, it keeps pid 0x4002, layer 8 and `deBounce`
 * 10, but has its own id, name and display name. The language is written after the copied options,
 * so it replaces theirs even when it is undefined: 20808 has no `_uk` in its name and drops the
 * language of the UK keyboard it copies, while 20872 ends in `_uk` and gets 'englishUK'. Copies
 * are shallow, so nested objects such as `lightLayout` stay shared with the source entry.
 */
export const repeatedKeyboards = (others: DeviceCatalogEntry[]): DeviceCatalogEntry[] =>
  Object.entries(repetitions).flatMap(([like, rows]) => {
    // Each key of `repetitions` must be the exact name of an entry in `others`. The `!` only
    // quiets the type checker: with no match, reading `other.other` for the first row throws, and
    // no list is returned at all. So renaming a source entry means renaming its key here too. If
    // two entries had the same name, the first would be copied. Rows made here are not searched,
    // so a keyboard can't be declared a repetition of another repetition unless the caller passes
    // that one in.
    const other = others.find(({ name }) => name === like)!
    return rows.map(([id, name, displayName]) => {
      const options = { ...other.other, keyboardLanguageType: languageOf(name) }
      return { ...other, id, name, displayName, other: options }
    })
  })
