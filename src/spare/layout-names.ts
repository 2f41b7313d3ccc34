/**
 * The keyboards for which a layout table can be asked, by their number of keys. Each name is taken as it is written:
 * three of them differ by underscores alone.
 */
const models = `
  17: qv690
  19: qv382 qv770_knob qv040 qv040_v2
  21: qv422 qv331 qv120 qv146 qv156
  29: qv286 qv286_knob
  36: qv771
  59: hhkb
  61: 61k qv735 qv167 qv039_uk qj003_qv098_tr qv265 qv772
  62: qv629 qv482
  64: qv732 qv452
  66: qj027_qv069 qv773 qv084 qv037 qv774 qv636 qv266
  67: qv775 qv416 tirlowe65 qv198 qv301 qv287 qv287_v3 qv776 qv553 qv513 qv700 qv125 qv777 qv249
  68: qv204 qv778 qv534 qv446 qv446_uk duskarro_qv277 duskarro_qv277_uk duskarroqv277_v2 qj047_qv151 qv779_fr
    qv779 qv198 qv122 qv780 qv429 qv465 qv287_uk qv451 qv781 qv360 qv438 qv782 mardrakeqv201 qv544 qv544_uk qv597
    qv048 qv783 pewtrell_qv784 qv298 qv540 qv072 qv785 qv266 qv484_br qj031_820_uk qj031_820_us qv249 qv249_knob
    qv475
  69: qv205_jp qv205 qv786 qv680 qv038 qv082
  71: qj033_qv375
  72: qv787 qv787_v3 qv038
  75: qv720 qv788 qv185 qv041 qv704
  79: imbrethqv789 qv164 qv164_v2 qv790 qv159 qv658 qv019 qv791 qv792 qv793 qv793_v3
  80: qv546 qv471 qv564_qv794 qv355 qv136 qv349 qv320 qv161 qv662 qv748 qv744 qv638 qv090 qv127 qv795 qv655
  81: qv796 qv797 qv362 qv535 qv798 qv799 qv800 qv801 qv801_v2 qv610 fadrenko_ fadrenko qv674 qv371 qv743 qv489
    qv404 qv421 qv270 qv432 qv802 qv449 qv803_jp qv317 qv405 qv116 qv306 qv804 qv297 qv805 qv314 qv806 qv067 qv390
    qv807 qv162 qv808 vulmet_mardrake qv066
  82: qv797 qv809 qv810 qv811 qv476 qv812 qv812_v2 qj030_qv027 qv433 qv813 qv575 qv157 qv814 qv815 qv461 qv702
    qv816 qv172_a qv051_jp qv541 qv396 qv217 qv695 qv621 qv817 qj003_qv188 qj003_qv380 qv485 qv297_uk qv443 qv118
    qv027 qv818 qv117
  83: qv819 qv820 qv756 qv821 qv333 qv225 qv822 qv269 qv823 qv824 qv374 qv825 qv275_uk qv114 caddomere qv826
  84: qv076 qv827 qv828 qv550 qv550_v2 qv829 qv423 qv830 qv632 qv539 qv243 qv628 qv456 qv226 qv413 qv081 qv831_tmr
    qv650_qv651 qv832 qv833
  85: qv834 qv835 qj026_qv093_jp qv326 qv315_v2 qv836
  86: qv267
  87: qv435 702 qj113_uk qv837 qv641 tirlowe_qv401_qv402 qv292 qv616 qv430 qv430_knob qj071_8008 qv208 qv830 qv543
    qv124 qv124_uk qv184_uk qv023 qv236 sorrelby_qv543 qv838 qv128
  88: qv138 qv479 qv558 qv302
  89: qv128
  90: ginsover
  91: qv184
  93: qv730
  95: qv839 qv737
  96: qv028 v99
  97: qv316 qv669 qv291 qv386 qv840
  98: qv841 qv677 qv018 qv192 qv665 qv102 qv102_v2 qv739 qv842 qv194 qv843 qv367 qv330 qv754 qv844 qv075 qv845
    qv346 qv386 qv846_ui_info qv847_ui_info sorrelby_qv153 qv605 qv605_v2 qv605_v3 qv070 qv170_f qj061_qv370 qv712
    qv753 qv321 qv234 qv848 qv848_v2 qv849
  99: qv850 qv596
  100: qv210 qv761 qv230 qv384 qj001_qv111
  101: qv692 qv631 qv762 qv763 qv714
  102: ulverton_qv601 qv623 qv062_qv764 qv311 qv765 qv289 qv427 qv340
  104: qv024 qv134 qv134_knob qv766 qv767 qv071 qv490 qv273 qv768 lorvish_qv305
  108: qv549 qv514 qv769 qv199 qv495 qv706 qv221 qv014 qv609
`
/**
 * Full names that do not follow the pattern of a key count, an underscore and a model. They enter
 * the set unchanged, leading and trailing underscores included.
 */
const others = `
  _81_fadrenko_ qv223_qv155_ui_info stellow_qv109_84_ui_info kv5088_0001_qj021_qv122_uk_3m_8k_8k
  kv5088_qj058_qv216_3m_8k_8k kv6602_dm_qv100_3m_1k_1k kv6602_qj017_qj023_qv050_a_3m_1k_1k
  kv6602_qj086_qv459_3m_1k_1k kv6609_qj014_qv029_pro_3m_8k kv6609_qj014_qv681_pro_3m_8k qj009_qv020_ui_info
  qj061_qv442_ui_info qj022_kb_837_ui_info qj001_qv450_ui_info
`

/**
 * Splits at any run of white space, so a list can be wrapped and indented freely. Trimming comes
 * first because the line break that opens each template would otherwise give an empty word, and
 * with it a false name.
 */
const words = (text: string) => text.trim().split(/\s+/)

/**
 * Reads the table as one stream of words: "21: qv422 qv331" gives "21_qv422" and then "21_qv331".
 */
function* modelNames() {
  // Kept across line breaks, so a wrapped row still belongs to the count that opened it. The table
  // must begin with a count, or its first names would start with a bare underscore.
  let keys = ''
  for (const word of words(models)) {
    // The colon alone marks a count, so the model 702 in the row of 87 keys is read as a name and
    // gives "87_702".
    if (word.endsWith(':')) keys = word.slice(0, -1)
    else yield `${keys}_${word}`
  }
}

/**
 * loadLayoutTable asks this set first and gives null for a name it lacks, so a keyboard has to be
 * listed here even when the catalog knows its layout. The model qv797 stands under two counts and
 * gives two names, 81_qv797 and 82_qv797.
 */
export const layoutNames = new Set([...modelNames(), ...words(others)])
