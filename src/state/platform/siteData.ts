/** Whether things outlast the app. A browser can forbid it. */
export const keepsSiteData: boolean = true
