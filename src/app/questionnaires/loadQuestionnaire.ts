/** All questionnaires come together: they share most of their questions. */
export const loadQuestionnaire = (name: keyof typeof import('./stacks')) => async () => ({
  default: (await import('./stacks'))[name],
})
