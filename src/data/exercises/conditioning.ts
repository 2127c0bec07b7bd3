/*
 * Lists the exercises for the trunk, the carries and the jumps as plain data. Each call of
 * exercise returns a function that still waits for its category; filedUnder supplies it and so
 * completes the entries of a list. Since none of these categories is a main lift, every entry is
 * marked as an accessory and gets no benchmark. Traits are merged last, which lets timed replace
 * the default style of the three holds.
 */
import { bodyweight, exercise, filedUnder, isolation, perSide, timed } from './entries'

// The trunk, carries and jumps.

export const core = filedUnder('AB', [
  exercise('AB150', 'Plank', ['AB'], isolation('CO'), bodyweight, timed),
  exercise('AB151', 'Side Plank', ['AB'], isolation('CO'), perSide, bodyweight, timed),
  exercise('AB152', 'Hollow Hold', ['AB'], isolation('CO'), bodyweight, timed),
  exercise('AB153', 'Hanging Leg Raise', ['AB'], isolation('CO'), bodyweight),
  exercise('AB154', 'Ab Wheel', ['AB'], isolation('CO'), bodyweight),
  exercise('AB155', 'Hanging Knee Raise', ['AB'], isolation('CO'), bodyweight),
  exercise('AB156', 'Band Pullover Dead Bugs', ['AB'], perSide, bodyweight),
  exercise('AB157', 'Pallof Press', ['AB'], isolation('CO'), perSide),
  exercise('AB158', 'Barbell Russian Twists', ['AB'], perSide),
  exercise('AB159', 'Decline Situp', ['AB'], isolation('CO'), bodyweight),
  exercise('AB160', 'Landmine Rotation', ['AB'], isolation('CO'), perSide),
  exercise('AB161', 'Reverse Crunch', ['AB'], isolation('CO'), bodyweight),
  exercise('AB162', 'McGill Curl-Up', ['AB'], isolation('CO'), bodyweight),
  exercise('AB300', 'Cable Crunch', ['AB'], isolation('CO')),
  exercise('AB301', 'Cable Woodchop', ['AB'], isolation('CO'), perSide),
  exercise('AB302', 'Machine Crunch', ['AB'], isolation('CO')),
])

/**
 * No carry names a kind for the newer engine, so these entries have no orvaneExerciseType. A
 * second category, such as QD for CE8, makes the exercise count there as well, while it stays
 * filed under CE.
 */
export const carries = filedUnder('CE', [
  exercise('CE1', "Farmer's Carry", ['CE']),
  exercise('CE2', 'Suitcase Carry', ['CE', 'AB'], perSide),
  exercise('CE3', 'Front Rack Carry', ['CE']),
  exercise('CE4', 'Overhead Carry', ['CE', 'SH']),
  exercise('CE5', 'Zercher Carry', ['CE', 'UB']),
  exercise('CE6', 'Sandbag Carry', ['CE']),
  exercise('CE7', 'Yoke Walk', ['CE']),
  exercise('CE8', 'Sled Push', ['CE', 'QD']),
  exercise('CE9', 'Sled Drag', ['CE', 'PC']),
])

/**
 * Bodyweight is set entry by entry: the jumps with dumbbells and the medicine ball drills go
 * without it.
 */
export const jumps = filedUnder('JP', [
  exercise('JP182', 'Box Jumps', ['JP'], bodyweight),
  exercise('JP183', 'Broad Jumps', ['JP'], bodyweight),
  exercise('JP184', 'Seated Box Jumps', ['JP'], bodyweight),
  exercise('JP185', 'DB Jumps', ['JP']),
  exercise('JP186', 'Box Pushups', ['JP'], bodyweight),
  exercise('JP187', 'Vertical Jumps', ['JP'], bodyweight),
  exercise('JP188', 'Split Squat Jumps', ['JP', 'UL'], perSide, bodyweight),
  exercise('JP189', 'Clapping pushup', ['JP'], bodyweight),
  exercise('JP190', 'Medicine Ball Chest Pass', ['JP']),
  exercise('JP191', 'Medicine Ball Slam', ['JP']),
])
