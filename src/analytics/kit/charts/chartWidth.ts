import { spacing } from '#/theme/spacing'
import { SCREEN_WIDTH } from '#/ui/screenSize'

/** Of every analytics chart: the screen's, without the margins of its sheet. */
export const CHART_WIDTH = SCREEN_WIDTH - 2 * spacing.m
