/**
 * Holds the texts of the sheet for setting macros by hand; the first two are joined there into one
 * paragraph with a space between them.
 */
export const whyOverride =
  'Sometimes our advanced nutritional algorithms don’t always catch the full picture.\n\nPerhaps your energy expenditure, metabolism, daily activity, or eating habits are unique to you and suggest calorie needs that are different from what we predict.\n\nOr perhaps you are already following a nutritional plan.'

export const howToOverride = 'Use the fields below to personalize your nutritional needs.'

export const totalFollows = 'Total calories will adjust and automatically calculate as you enter values below'
