type Consent = {
  wayBack: string
  code: string
  state?: string
  /** The address of the browser build that the user came from; a phone names none. */
  app?: string
}

/** On a phone the link itself opens the app; the browser build takes it from its address. */
function linkBack({ wayBack, app, state = '' }: Consent, answer: string) {
  const link = `${wayBack}?${answer}&state=${encodeURIComponent(state)}#_=_`
  const address = new URL(app ? `/?link=${encodeURIComponent(link)}` : link, app)
  return address.href.replaceAll('"', '%22')
}

/** Stands for the page on which Fitbit asks for the user's consent. */
export const consentPage = (consent: Consent) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Fitbit stand-in</title>
  <style>
    body { font: 18px/1.4 sans-serif; max-width: 22em; margin: 4em auto; padding: 0 1.5em; }
    a { display: inline-block; margin-right: 1em; padding: 0.7em 1.6em; border: 1px solid; border-radius: 2em; }
  </style>
  <h1>Fitbit stand-in</h1>
  <p>Ostiva would like to read the steps in your Fitbit account.</p>
  <a href="${linkBack(consent, `code=${consent.code}`)}">Allow</a>
  <a href="${linkBack(consent, 'error=access_denied')}">Deny</a>
</html>`
