// Only a browser's page needs what `page.web.ts` does.
export {}
