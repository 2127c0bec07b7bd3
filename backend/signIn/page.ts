/*
 * Makes the HTML for the links in mails and decides which page a visitor gets. `showCodePage`
 * reads the code first: one that verifies an address takes effect as soon as the link is opened,
 * while a password reset shows a form and acts when that is sent. A `SignInFault` on the way
 * becomes a page with a readable reason, and any other error is passed on to the caller. Addresses
 * and messages go through `escape` before they are put into the markup.
 */
import { SignInFault } from './accounts'
import type { CodeActions } from './codes'

const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}
/**
 * One pass over the text, so the & of a replacement is not replaced again: `<b>` becomes
 * `&lt;b&gt;`. Quotes are included because the address also stands inside an attribute.
 */
const escape = (text: string) => text.replace(/[&<>"']/g, character => escapes[character] ?? '')

const styles = `
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #f2f2ef; color: #1c1c1a;
    font: 16px/1.5 system-ui, sans-serif }
  main { box-sizing: border-box; width: min(100vw - 32px, 400px); padding: 32px; border-radius: 20px; background: #fff;
    box-shadow: 0 8px 32px #0001 }
  h1 { margin: 0 0 8px; font-size: 24px; line-height: 1.2 }
  p { margin: 0; overflow-wrap: anywhere }
  form { display: grid; gap: 8px; margin-top: 24px }
  input, button { box-sizing: border-box; width: 100%; padding: 12px 16px; border-radius: 12px; font: inherit }
  input { border: 1px solid #b5b5ad }
  button { margin-top: 8px; border: 0; background: #1c1c1a; color: #fff; font-weight: 600; cursor: pointer }
  [role=alert] { color: #b3261e }`

/** The app's own forms refuse shorter ones, also at sign-in. */
const MIN_LENGTH = 8

// With the referrer policy "no-referrer" the form would arrive from an unknown origin and be refused.
const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta name="referrer" content="same-origin">
<title>${escape(title)} - Tovrin</title>
<style>${styles}</style>
</head>
<body><main><h1>${escape(title)}</h1>${content}</main></body>
</html>`

/**
 * The form has no action, so it posts to the address it was opened at, with the code still in the
 * query. The hidden input tells password managers the account; having no name, it isn't sent. An
 * empty `problem` adds nothing to the page.
 */
const passwordForm = (email: string, problem = '') =>
  page(
    'Choose a new password',
    `<p>For ${escape(email)}</p>
<form method="post">
<input type="email" autocomplete="username" value="${escape(email)}" hidden>
<label for="password">New password</label>
<input id="password" name="password" type="password" autocomplete="new-password" required autofocus>
${problem && `<p role="alert">${escape(problem)}</p>`}
<button>Save password</button>
</form>`,
  )

/**
 * Keyed by the fault's message. Others, such as USER_NOT_FOUND, get the general sentence in
 * `describe`.
 */
const problems: Record<string, string> = {
  EXPIRED_OOB_CODE: 'This link is too old. Please ask for a new mail.',
  INVALID_OOB_CODE: 'This link has been used already, or a part of it is missing. Please ask for a new mail.',
  EMAIL_EXISTS: 'Another account uses this email address.',
}

/** The page behind the link in a mail. `password` is what its form sent. */
export async function showCodePage(actions: CodeActions, code: string, password: string | undefined) {
  try {
    const { kind, email } = actions.read(code)
    if (kind !== 'PASSWORD_RESET') {
      const account = actions.verify(code)
      return page(
        'Email verified',
        `<p>${escape(account.email)} is now verified. You can go back to the app.</p>`,
      )
    }
    // Undefined means that the link was just opened. An empty string is a form sent without a
    // password and gets the form again with the hint. Neither spends the code.
    if (password === undefined) return passwordForm(email)
    if (password.length < MIN_LENGTH)
      return passwordForm(email, `Please use at least ${MIN_LENGTH} characters.`)
    await actions.resetPassword(code, password)
    return page('Password changed', '<p>You can now sign in with your new password.</p>')
  } catch (error) {
    return page('This didn’t work', `<p role="alert">${escape(describe(error))}</p>`)
  }
}

function describe(error: unknown) {
  // Thrown from within the catch block, so it leaves `showCodePage` and no page is made.
  if (!(error instanceof SignInFault)) throw error
  return problems[error.message] ?? 'Please try again.'
}
