/** The line width of every chart's frame and axis border. */
export const STROKE_WIDTH = 1
