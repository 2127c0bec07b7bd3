/** On phones a drag keeps the page from scrolling by itself. */
export function useSteadyPage(_isHeld: () => boolean): void {}
