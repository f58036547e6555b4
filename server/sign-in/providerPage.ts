/*
 * Builds the sign-in form of a company's directory and the page for an incomplete link. The form
 * names no action, so the browser posts it to the address that served it, query included. An
 * undefined refusedEmail means a first visit; an empty string still counts as refused and shows
 * the error.
 */
import { html } from "hono/html";
import { page } from "./page";

/** Where a company's people sign in; an address that was refused stands in its field again. */
export const providerPage = (name: string, refusedEmail?: string) =>
  page(
    `Annuaire ${name}`,
    html`<form method="post">
      ${refusedEmail === undefined ? "" : html`<p class="error" role="alert">Identifiants inconnus de cet annuaire.</p>`}
      <label
        >Adresse e-mail
        <input
          name="email"
          type="email"
          autocomplete="username"
          required
          value="${refusedEmail ?? ""}"
      /></label>
      <label
        >Mot de passe
        <input name="password" type="password" autocomplete="current-password" required
      /></label>
      <button>Continuer</button>
      <p class="hint">
        Annuaire de démonstration : les comptes de cette entreprise y ont leur mot de passe
        habituel.
      </p>
    </form>`,
    "narrow",
  );

export const unknownVisitPage = () =>
  page("Lien incomplet", html`<p>Revenez à la page de connexion et recommencez.</p>`, "narrow");
