// The phones' systems mark the focused control themselves.
export {}
