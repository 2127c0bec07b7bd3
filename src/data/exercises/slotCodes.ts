// Which exercise the older engine puts into a main lift's slot, and which ones it proposes in its place.
//
// The tables are written like the codes they stand for, with lists ("1,4") and ranges ("H1-H4") in their parts.
// A lifter's weakness is a number. Squat: 1 and 7 rounding over, 2 stuck in the hole, 3 and 5 stuck above parallel,
// 4 and 6 hips rising first. Bench: 1 off the chest, 2 mid-range, 3 lockout. Deadlift: 1 and 4 off the floor,
// 2 mid-range, 3, 5 and 6 lockout; 7 to 12 are the same for sumo.

const ANY_BLOCK = 'B1,H1-H4,S1-S4,P1'

/** {movement}_{weakness}_{slot type}_{block}: the first exercise of the catalogue that has the code gets the slot. */
const programChoices: Record<string, string> = {
  SQ0: 'SQ_1-7_A_S1-S4,P1 SQ_1-7_B_P1 SQ_1-7_T_B1,H1-H2,S1-S4,P1',
  SQ1: 'SQ_3_C_B1,H1-H2 SQ_3,5_M_S1-S4',
  SQ2: 'SQ_2_C_H1-H4 SQ_3_C_H3-H4 SQ_5_C_B1,H1-H4',
  SQ3: 'SQ_2,4,6_A_B1,H1,H3 SQ_1,3,5,7_A_H2,H4 SQ_2,4,6_B_H2,H4,S1-S4 SQ_3,5_B_S1-S4 SQ_1-7_C_P1',
  SQ5: 'SQ_1,3,5,7_A_B1,H1,H3 SQ_2,4,6_A_H2,H4 SQ_2,4,6_B_B1,H1,H3 SQ_1,2,4,6,7_C_S1-S4',
  SQ6: 'SQ_1,4,6,7_C_B1,H1-H4',
  SQ11: 'SQ_1,3,5,7_B_B1,H1-H4 SQ_1,7_B_S1-S4 SQ_3,5_C_S1-S4',
  BN53: 'BN_1_C_B1,H1-H4',
  BN73: 'BN_1_C_S1-S4 BN_2_B_B1,H1-H4',
  BN80: 'BN_3_B_B1,H1-H4',
  BN82: 'BN_2_B_S1-S4',
  BN95: 'BN_3_B_S1-S4',
  DL0: 'DL_1-12_A_S1-S4,P1 DL_1-12_A2_S1-S4 DL_1-12_B_P1 DL_1-12_T_B1,H1-H2,S1-S4,P1',
  DL14: `DL_1,4,7,8,10_B_B1,H1-H4 DL_2_B_H1-H4 DL_3_B_B1 DL_3,5,6,9,11,12_B_H3-H4
    DL_1,2,4,7,9,11,12_C_S1-S4 DL_1-12_C_P1`,
  DL21: `DL_8_C_B1 DL_2_B_B1 DL_2_M_H1-H2,S1-S4,P1
    SQ_1_M_B1,S1-S4,P1 SQ_7_M_B1,H1-H2,S1-S4,P1`,
  DL26: `DL_9_C_H1-H2 DL_11,12_C_B1,H1-H2 DL_3,5_C_S1-S4 DL_9_M_B1,S1-S4,P1
    DL_11,12_M_B1,H1-H2,S1-S4,P1 DL_3_B_H1-H2 DL_5_B_B1,H1-H2 SQ_2_C_B1 SQ_2_M_S1-S4,P1`,
  DL99: 'DL_2_A_B1,H1-H2 DL_2_B_S1-S4',
  DL100: 'DL_2_A_H3-H4',
  DL102: 'DL_7-12_A,A2_B1,H1-H2',
  DL118: 'DL_10_C_B1,H1-H2 DL_1,4_A,A2_B1,H1-H2 DL_1,4_B_S1-S4',
  DL119: 'DL_1,4_A_H3-H4',
  DL122: 'DL_8_C_H1-H2 DL_2_C_B1,H1-H2',
  DL125: 'DL_3,5,6_A_H3-H4',
  DL126: `DL_9,11,12_B_B1,H1-H2 DL_3,5,6_B_S1-S4 DL_8_C_S1-S4 DL_3_C_B1,H1-H2
    DL_3,5,6_A_B1,H1-H2 DL_1,2,4_A2_P1 DL_3,5,6_A2_B1,H1-H2,P1`,
  DL129: 'DL_9_L_H1-H2 DL_11,12_L_B1,H1-H2,S1-S4,P1 DL_3_L_B1 DL_5,6_L_B1,H1-H2',
  DL131: 'DL_3_L_H1-H4,S1-S4,P1 DL_5,6_L_H3-H4,S1-S4,P1 DL_9_L_B1 DL_9,11,12_L_H3-H4',
  DL132: 'DL_7,10_B_S1-S4 DL_10_C_S1-S4',
  DL133: 'DL_7,10_A_H3-H4',
  DL134: 'DL_7_C_B1,H1-H2',
  DL136: 'DL_9,11,12_A_H3-H4',
  DL137: 'DL_7-12_A2_P1 DL_9,11,12_B_S1-S4',
  DL138: 'DL_8_A_H3-H4 DL_8_B_S1-S4',
  DL147: 'DL_6_B_B1,H1-H2 DL_6_C_S1-S4',
  DL150: 'DL_1,4,5,6_C_B1,H1-H4 DL_9_C_B1 DL_2,3,7-12_C_H3-H4',
  DL301: 'DL_7,10_B_S1-S4 DL_10_C_S1-S4',
  DL302: 'DL_7,10_B_S1-S4 DL_10_C_S1-S4',
  LT18: 'SQ_1,7_L_H1-H2,S1-S4,P1',
  LT19: `SQ_1_M_H1-H4 SQ_7_M_H3-H4 DL_2_M_B1,H3-H4 DL_8_M_${ANY_BLOCK}`,
  LT196: `SQ_1,7_L_B1,H3-H4 DL_2,8_L_${ANY_BLOCK}`,
  SQ300: `SQ_3,5_M_B1,H1-H4,P1 DL_1,4,7,10_M_${ANY_BLOCK}`,
  QD33: `SQ_3,5_L_${ANY_BLOCK} DL_1,4,7,10_L_${ANY_BLOCK}`,
  HM300: 'SQ_4_L_B1,H1-H4 SQ_6_L_B1,H1-H4,S1',
  GL1: 'SQ_2_M_B1,H1-H4',
  PC38: `DL_9_M_H1-H2 DL_3,5,6_M_H1-H2,S1-S4,P1 DL_9_L_S1-S4,P1
    SQ_4_M_B1,H1-H2 SQ_4_L_S1-S4,P1 SQ_6_L_S2-S4,P1`,
  PC39: 'DL_3,5,6_M_B1 DL_3,5,6,9,11,12_M_H3-H4',
  PC41: `SQ_4_M_H3-H4,S1-S4,P1 SQ_6_M_${ANY_BLOCK}`,
  PC300: `SQ_2_L_${ANY_BLOCK}`,
}

/** {movement}_{slot type}_{focus}_{block}: the same for powerbuilding programs. */
const powerbuildingChoices: Record<string, string> = {
  SQ0: 'SQ_A_QD,HM,GL,CF_S1-S3,P1 SQ_B_QD,HM,GL,CF_H1-H2',
  SQ1: 'SQ_A_QD,CF_H1',
  SQ2: 'SQ_B_QD,HM,GL,CF_H3-H4',
  SQ3: 'SQ_A_HM,GL_H1,H3 SQ_B_HM,GL_S1-S3,P1',
  SQ5: 'SQ_A_QD,HM,GL,CF_H2,H4',
  SQ11: 'SQ_A_QD,CF_H3 SQ_B_QD,CF_S1-S3,P1',
  BN0: 'BN_A,C_TR,SH,CH,LT,BI_S1-S3,P1 BN_B_TR,SH,CH,LT_H1-H2 BN_B_BI_H1-H2,S1-S3,P1',
  BN52: 'BN_B_TR,LT_S1-S3,P1 BN_A,C_BI_H2',
  BN53: 'BN_A_CH_H2,H4',
  BN61: 'BN_A_LT_H2,H4',
  BN62: 'BN_A_SH_H2,H4 BN_C_CH_H2,H4 BN_B_SH_S1-S3,P1',
  BN65: 'BN_C_SH_H2,H4',
  BN73: 'BN_B_CH_S1-S3,P1',
  BN98: 'BN_A,C_TR_H2',
  DL0: 'DL_A,A2_QD,HM,GL,CF_S1-S3,P1 DL_B_QD,HM,GL,CF_H1-H2',
  DL14: 'DL_A_HM,GL_H1,H3',
  DL21: 'UP_A_TR,SH,CH,LT_S1-S3,P1',
  DL99: 'DL_B_QD,HM,GL,CF_H3-H4 DL_B_QD,CF_S1-S3,P1',
  DL101: 'DL_A_GL_H4',
  DL102: 'DL_B_HM,GL_S1-S3,P1',
  DL118: 'DL_A,A2_QD,CF_H1',
  DL119: 'DL_A_QD,CF_H2-H4',
  DL137: 'DL_A,A2_GL_H2',
  DL150: 'DL_A_HM_H2,H4',
  LT18: 'UP_B_TR,SH,CH,LT_H1',
  LT19: 'UP_B_TR,SH,CH,LT_H2-H4',
  LT21: 'UP_A_LT_H2,H4',
  LT193: 'UP_A_TR,SH,CH_H2 UP_B_BI_S1-S3,P1',
  LT194: 'UP_A_BI_H1-H4,S1-S3,P1 UP_A_TR,SH,CH_H4',
}

/** {movement}_{weakness}_{kind}: the exercises proposed instead, the best first. The first one has rank 1. */
const swaps: Record<string, string> = {
  'SQ_1-7_COMP': 'SQ0 SQ3 SQ5 DL134 SQ1 SQ2',
  SQ_1_AD: 'SQ11 SQ6 SQ5 SQ3 SQ2 SQ0',
  SQ_2_AD: 'SQ3 SQ7 SQ5 SQ8 SQ17 SQ2 SQ6 SQ0 SQ1',
  SQ_3_AD: 'SQ2 SQ11 SQ7 SQ1 SQ6 SQ0 SQ42 SQ3',
  SQ_4_AD: 'SQ6 SQ5 SQ3 SQ17 SQ9 SQ8 SQ0',
  SQ_5_AD: 'SQ2 SQ11 SQ6 SQ1 SQ5 SQ3 SQ0',
  SQ_6_AD: 'SQ0 SQ5 SQ6 SQ3 SQ17 SQ9',
  SQ_7_AD: 'SQ0 SQ11 SQ6 SQ5 SQ3 SQ18',
  'SQ_1,7_MF': 'LT19 DL21 LT21 LT196 PC41',
  SQ_2_MF: 'DL26 GL1 QD34 PC300 SQ1 GL300',
  'SQ_3,5_MF': 'SQ1 SQ300 SQ4 QD35 QD36 QD34',
  'SQ_4,6_MF': 'PC41 PC39 PC38 DL14 PC42',
  SQ_1_L: 'LT196 LT18 LT20 LT197',
  SQ_7_L: 'LT196 LT18 LT20 DL21',
  SQ_2_L: 'PC300 GL2 GL302 GL301',
  'SQ_3,5_L': 'QD33 QD303 QD38 QD40',
  'SQ_4,6_L': 'PC38 HM300 HM15 PC208 HM301',
  'BN_1-3_COMP': 'BN0 BN45 BN61 BN73 BN82',
  BN_1_AD: 'BN73 BN50 BN47 BN53 BN55 BN0 BN62',
  BN_2_AD: 'BN73 BN82 BN61 BN80 BN95 BN70 BN50 BN47 BN62 BN55 BN0',
  BN_3_AD: 'BN80 BN45 BN82 BN95 BN78 BN50 BN47 BN71 BN55 BN0',
  BN_1_MF: 'BN62 BN55 BN58 CH3 BN63 BN64',
  BN_2_MF: 'BN62 BN58 BN65 CH3',
  BN_3_MF: 'BN65 BN67 TR92 TR77',
  BN_1_L: 'BN63 BN64 CH1 CH4',
  BN_2_L: 'BN63 SH88 BN64 SH87',
  BN_3_L: 'TR300 TR91 TR301 TR94',
  'DL_1-6_COMP': 'DL99 DL105 DL108 DL14',
  'DL_7-12_COMP': 'DL138 DL101 DL108 DL99',
  'DL_1,4_AD': 'DL119 DL99 DL14 DL104 DL150 DL103',
  DL_2_AD: 'DL99 DL100 DL105 DL14 DL21 DL150',
  'DL_3,5,6_AD': 'DL125 DL26 DL124 DL152 DL106 DL14',
  'DL_7,10_AD': 'DL133 DL138 DL104 DL134 DL14 DL101',
  DL_8_AD: 'DL138 DL99 DL101 DL105 DL14 DL150 DL21',
  'DL_9,11,12_AD': 'DL136 DL26 DL124 DL152 DL106 DL14',
  'DL_1,4,7,10_MF': 'SQ300 SQ4 QD35 QD34 DL104',
  'DL_2,8_MF': 'LT19 LT21 DL21 PC41 DL14',
  'DL_3,5,6,9,11,12_MF': 'DL26 GL1 PC39 PC38 PC46 DL14',
  'DL_1,4,7,10_L': 'QD33 QD36 QD38 QD40',
  'DL_2,8_L': 'LT196 LT20 DL14 HM15 HM300',
  'DL_3,5,6,9,11,12_L': 'PC300 PC38 DL131 HM300 GL302',
}

/** {movement}_{focus}_PB: the same for powerbuilding programs, but the first exercise has rank 0. */
const powerbuildingSwaps: Record<string, string> = {
  'SQ_QD,CL_PB': 'SQ0 SQ11 SQ2 SQ5 SQ1 SQ6 SQ3',
  'SQ_HM,GL_PB': 'SQ0 SQ3 SQ17 DL26 SQ6 SQ5',
  BN_TR_PB: 'BN0 BN52 BN98 BN99 BN80 BN78 BN67',
  BN_SH_PB: 'BN0 BN62 BN65 BN61 BN53 BN84 BN57,BN300-BN322 BN83',
  BN_CH_PB: 'BN0 BN53 BN62 BN47 BN73 BN50 BN60',
  BN_LT_PB: 'BN0 BN52 BN61 BN73 BN62',
  BN_BI_PB: 'BN0 BN45 BN61 BN80 BN73',
  'DL_QD,CL_PB': 'DL0 DL104 DL119 DL118 DL99 DL14',
  DL_HM_PB: 'DL0 DL102 DL14 DL150 DL99 PC41',
  DL_GL_PB: 'DL0 DL102 DL137 DL101 DL26 DL14',
  'UP_TR,SH,CH_PB': 'LT194 LT193 LT21 LT18 LT19 DL21',
  UP_LT_PB: 'LT194 LT21 LT190 LT18 LT19 DL21',
  UP_BI_PB: 'LT194 LT193 LT192 LT196',
}

/** "1,4-6" gives 1, 4, 5, 6; "H1-H2" gives H1, H2. */
const listed = (text: string): string[] =>
  text.split(',').flatMap(part => {
    // A part that is no range makes exec return null, hence the empty array to take apart. For
    // "H1-H4" the groups are "H", "1" and "4". Letters after the hyphen are matched but dropped,
    // so both ends of a range have to share one prefix.
    const [, letters = '', first, last] = /^(\D*)(\d+)-\D*(\d+)$/.exec(part) ?? []
    // Single items such as "A2", "P1" or "COMP" stay as they are; flatMap accepts them next to the
    // arrays from ranges.
    if (first === undefined) return part
    // Both ends count: "BN300-BN322" gives 322 - 300 + 1 = 23 codes. With the higher number first,
    // the length would be zero or less and the range would give nothing, without an error.
    return Array.from(
      { length: Number(last) - Number(first) + 1 },
      (_, step) => letters + (Number(first) + step),
    )
  })

/**
 * Multiplies the parts out from left to right. "SQ_2,4_A_H1-H2" becomes SQ_2_A_H1, SQ_2_A_H2,
 * SQ_4_A_H1 and SQ_4_A_H2. The reduce needs no starting value because split returns at least one
 * part; an empty start would put an underscore before every code. Underscores separate parts, so
 * they cannot occur inside a list or a range.
 */
const combinations = (pattern: string): string[] =>
  pattern
    .split('_')
    .map(listed)
    .reduce((codes, endings) => codes.flatMap(code => endings.map(ending => `${code}_${ending}`)))

/**
 * Patterns are split at any run of white space because the longer entries of the table go over
 * several lines with indentation. An exercise without an entry gets an empty list.
 */
const choicesOf = (table: Record<string, string>, shortcode: string): string[] =>
  table[shortcode]?.split(/\s+/).flatMap(combinations) ?? []

/**
 * Turns a table from slot to exercises into a map from exercise to its ranked codes. With a first
 * rank of 1, the entry SQ_2_AD, which begins with SQ3 and SQ7, adds SQ_2_AD_1 to SQ3 and SQ_2_AD_2
 * to SQ7. The codes of an exercise follow the order of the table.
 */
function rankedSwaps(table: Record<string, string>, firstRank: number): Map<string, string[]> {
  const codes = new Map<string, string[]>()
  for (const [slots, exercises] of Object.entries(table)) {
    // The position in the list is the rank, so inserting an exercise moves all later ones down by
    // one. The split is at single spaces: a doubled space would produce an empty name that uses up
    // a rank.
    for (const [index, sameRank] of exercises.split(' ').entries()) {
      const ranked = combinations(slots).map(slot => `${slot}_${firstRank + index}`)
      // Names joined by commas share one rank. In BN_SH_PB, BN57 and BN300 to BN322 all have rank
      // 6, and BN83 after them has rank 7.
      for (const shortcode of listed(sameRank)) {
        // An exercise may occur in many lists, so new codes are added to those already found
        // instead of replacing them.
        codes.set(shortcode, [...(codes.get(shortcode) ?? []), ...ranked])
      }
    }
  }
  return codes
}

/**
 * Finding the swap codes of one exercise means going through the whole table, so both tables are
 * turned round once and kept for later calls.
 */
let swapCodes: Record<'standard' | 'powerbuilding', ReturnType<typeof rankedSwaps>> | undefined

/**
 * Collects the four kinds of codes for one exercise; a kind that has none gives an empty array.
 * For DL118, the program choices give 3 + 12 + 8 = 23 codes, the standard swaps none, the
 * powerbuilding choices 4, and the powerbuilding swaps DL_QD_PB_3 and DL_CL_PB_3. Choices are
 * worked out anew on each call, while swap codes that were found are the very arrays kept in the
 * map, so a caller that changed one would change it for later calls too.
 */
export function slotCodesOf(shortcode: string) {
  // The first ranks differ on purpose in the data: standard lists count from 1 and powerbuilding
  // lists from 0. The catalogue test expects exactly these starts.
  swapCodes ??= { standard: rankedSwaps(swaps, 1), powerbuilding: rankedSwaps(powerbuildingSwaps, 0) }
  return {
    optimalCategories: choicesOf(programChoices, shortcode),
    swapCategories: swapCodes.standard.get(shortcode) ?? [],
    pbOptimalCategories: choicesOf(powerbuildingChoices, shortcode),
    pbSwapCategories: swapCodes.powerbuilding.get(shortcode) ?? [],
  }
}
