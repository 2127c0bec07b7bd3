// What the simulated browser lacks.
window.matchMedia ??= query =>
  Object.assign(new EventTarget(), {
    matches: false,
    media: query,
    onchange: null,
    addListener() {},
    removeListener() {},
  })

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
