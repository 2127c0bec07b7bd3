/*
 * Lists the exercises for the legs and hips, one list for each category that they are filed under.
 * The order of an entry's categories does not decide the filing: filedUnder passes the category of
 * the list to every entry. The kind, such as compound or isolation, says which movements' slots
 * the exercise can fill in the newer engine, and it is independent of the categories. All entries
 * become accessories without a benchmark, because no list here is filed under SQ, BN or DL.
 */
import {
  bodyweight,
  compound,
  compoundOrIsolation,
  exercise,
  filedUnder,
  isolation,
  perSide,
  timed,
} from './entries'

/**
 * SQ4 and SQ300 keep codes that begin with SQ, yet they are accessories, since the filing counts
 * and not the code. The slot tables refer to them by these codes, so a rename has to be made there
 * too. Here every exercise that counts for UL is also marked perSide; the two are set separately,
 * so a new one needs both.
 */
export const quads = filedUnder('QD', [
  exercise('SQ4', 'Hack Squat', ['QD'], compound('SQ', 'QU')),
  exercise('SQ300', 'Leg Press', ['QD'], compound('SQ', 'QU')),
  exercise('QD33', 'Leg Extension', ['QD'], isolation('SQ', 'QU')),
  exercise('QD34', 'Bulgarian Split Squat', ['QD', 'UL', 'GL'], compound('SQ', 'QU', 'GL'), perSide),
  exercise('QD35', 'Walking Lunge', ['QD', 'UL', 'GL'], compound('SQ', 'QU', 'GL'), perSide),
  exercise('QD36', 'Split Squat', ['QD', 'UL'], compound('SQ', 'QU'), perSide),
  exercise('QD37', 'Reverse Lunge', ['QD', 'UL', 'GL'], compound('SQ', 'QU', 'GL'), perSide),
  exercise('QD38', 'Goblet Squat', ['QD'], compound('SQ', 'QU')),
  exercise('QD39', 'Heel-Elevated Goblet Squat', ['QD'], compound('SQ', 'QU')),
  exercise('QD40', 'Sissy Squat', ['QD'], isolation('SQ', 'QU'), bodyweight),
  exercise('QD41', 'Spanish Squat', ['QD'], isolation('SQ', 'QU')),
  exercise('QD42', 'Wall Sit', ['QD'], bodyweight, timed),
  exercise('QD300', 'Pendulum Squat', ['QD'], compound('SQ', 'QU')),
  exercise('QD301', 'Smith Machine Squat', ['QD'], compound('SQ', 'QU')),
  exercise('QD302', '1-Leg Leg Press', ['QD', 'UL'], compound('SQ', 'QU'), perSide),
  exercise('QD303', '1-Leg Leg Extension', ['QD', 'UL'], isolation('SQ', 'QU'), perSide),
])

/**
 * HM15 names PC first but is filed under HM like the rest. Its kind has two values, so it is
 * listed as both a compound and an isolation exercise for DL, GL and HA.
 */
export const hamstrings = filedUnder('HM', [
  exercise('HM15', 'DB Romanian Deadlift', ['PC', 'HM', 'DL'], compoundOrIsolation('DL', 'GL', 'HA')),
  exercise('HM16', '1-Leg Romanian Deadlift', ['HM', 'UL', 'GL'], compound('HA', 'GL'), perSide),
  exercise('HM17', 'Nordic Curl', ['HM'], isolation('HA'), bodyweight),
  exercise('HM18', 'Swiss Ball Leg Curl', ['HM'], isolation('HA'), bodyweight),
  exercise('HM19', 'Band Leg Curl', ['HM'], isolation('HA')),
  exercise('HM20', 'DB Leg Curl', ['HM'], isolation('HA')),
  exercise('HM300', 'Lying Leg Curl', ['HM'], isolation('HA')),
  exercise('HM301', 'Seated Leg Curl', ['HM'], isolation('HA')),
  exercise('HM302', 'Standing Leg Curl', ['HM', 'UL'], isolation('HA'), perSide),
])

/**
 * perSide does not imply UL: GL4, GL301 and GL303 are counted per side but do not belong to the
 * unilateral category, while GL2 has both.
 */
export const glutes = filedUnder('GL', [
  exercise('GL1', 'Barbell Glute Bridge', ['GL', 'HM'], compound('GL')),
  exercise('GL2', '1-Leg Hip Thrust', ['GL', 'UL'], compoundOrIsolation('GL'), perSide, bodyweight),
  exercise('GL3', 'DB Hip Thrust', ['GL', 'HM'], compound('GL')),
  exercise('GL4', 'Lateral Band Walk', ['GL'], isolation('GL'), perSide),
  exercise('GL300', 'Machine Hip Thrust', ['GL', 'HM'], compound('GL')),
  exercise('GL301', 'Cable Glute Kickback', ['GL'], isolation('GL'), perSide),
  exercise('GL302', 'Machine Hip Abduction', ['GL'], isolation('GL')),
  exercise('GL303', 'Machine Glute Kickback', ['GL'], isolation('GL'), perSide),
])

/**
 * PC38, PC43 and PC208 have no kind for the newer engine. PC38 still gets main lift slots in the
 * older one, whose tables go by shortcode and not by these traits.
 */
export const posteriorChain = filedUnder('PC', [
  exercise('PC38', 'Back Raise', ['DL', 'SQ', 'HM', 'PC'], bodyweight),
  exercise('PC39', 'Weighted Back Raise', ['PC', 'HM', 'GL'], compoundOrIsolation('HA', 'GL')),
  exercise('PC40', 'Glute-Ham Raise', ['PC', 'HM'], compound('HA'), bodyweight),
  exercise('PC41', 'Good Mornings', ['PC', 'HM', 'SQ'], compound('DL', 'HA')),
  exercise('PC42', 'Safety Bar Good Mornings', ['PC', 'HM', 'SQ'], compound('DL', 'HA')),
  exercise('PC43', 'Seated Good Mornings', ['PC']),
  exercise(
    'PC44',
    '1-Leg Back Raise',
    ['PC', 'HM', 'UL'],
    compoundOrIsolation('HA', 'GL'),
    perSide,
    bodyweight,
  ),
  exercise('PC45', 'KB Swing', ['PC', 'GL'], compound('GL')),
  exercise('PC46', 'Reverse Hyper', ['PC', 'GL'], compoundOrIsolation('GL', 'HA')),
  exercise('PC208', 'Band Good Mornings', ['PC', 'HM']),
  exercise('PC300', 'Cable Pull-Through', ['PC', 'GL', 'HM'], compoundOrIsolation('GL', 'HA')),
])

/**
 * The codes begin with CL while the category is CF, so neither can be derived from the other. CL0
 * and CL1 carry no kind; the others are isolation work for CA.
 */
export const calves = filedUnder('CF', [
  exercise('CL0', 'Calf Raise', ['CF'], bodyweight),
  exercise('CL1', 'Bent Knee Calf Raises', ['CF'], bodyweight),
  exercise('CL2', '1-Leg Calf Raise', ['CF', 'UL'], isolation('CA'), perSide, bodyweight),
  exercise('CL300', 'Calf Raise on Leg Press', ['CF'], isolation('CA')),
  exercise('CL301', 'Machine Standing Calf Raise', ['CF'], isolation('CA')),
  exercise('CL302', 'Machine Seated Calf Raise', ['CF'], isolation('CA')),
  exercise('CL303', 'DB Calf Raise', ['CF'], isolation('CA')),
  exercise('CL304', 'Smith Machine Calf Raise', ['CF'], isolation('CA')),
  exercise('CL305', 'Donkey Calf Raise', ['CF'], isolation('CA')),
])

/**
 * Only exercises with UL as their primary category stand here; others that count for UL, such as
 * QD34, are filed elsewhere. All of these are per side. UL5 counts for DL among its categories but
 * has no kind, so it names no slot of the newer engine.
 */
export const unilateral = filedUnder('UL', [
  exercise('UL1', '1-Leg Squat to Box', ['UL', 'QD'], compound('QU'), perSide, bodyweight),
  exercise('UL2', 'DB Step-Up', ['UL', 'QD', 'GL'], compound('QU', 'GL'), perSide),
  exercise('UL3', 'Lateral Lunge', ['UL', 'QD', 'GL'], compound('QU', 'GL'), perSide),
  exercise('UL4', 'Step Down', ['UL', 'QD'], isolation('QU'), perSide, bodyweight),
  exercise('UL5', 'Suitcase Deadlift', ['UL', 'DL', 'AB'], perSide),
])
