/*
 * Serves two routes for trying the application: a JSON list of demo accounts with their shared
 * password, and an HTML page of the mails held in the outbox. Both only read. The mails appear in
 * the order in which the outbox keeps them, newest first.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { Backend } from "../backend";
import { demoPassword } from "../people/password";
import { page } from "./page";

const accounts = [
  ["employee", "Salariée", "Employee"],
  ["admin", "Administratrice", "Administrator"],
  ["new", "Première connexion", "First visit"],
  ["suspended", "Accès suspendu", "Suspended access"],
  ["other-company", "Autre entreprise", "Another company"],
  ["superadmin", "Équipe Plenvo", "Plenvo staff"],
  ["two-factor", "Double authentification", "Two-factor"],
  ["new-address", "Nouveau lieu de connexion", "New location"],
] as const;

/**
 * No time zone is given, so the times follow that of the server process.
 */
const day = new Intl.DateTimeFormat("fr", { dateStyle: "long", timeStyle: "short" });

/** What people trying the application need at hand: its accounts, and the mails it would send. */
export const signInDesk = (backend: Backend) =>
  new Hono()
    .get("/accounts", (c) =>
      c.json({
        title: { fr: "Comptes de démonstration", en: "Demo accounts" },
        outbox: { fr: "E-mails envoyés", en: "Sent e-mails" },
        password: demoPassword,
        accounts: accounts.map(([name, fr, en]) => ({
          email: `${name}@demo.example`,
          label: { fr, en },
        })),
      }),
    )
    .get("/outbox", (c) => {
      const to = c.req.query("to");
      // Without a "to", or with an empty one, all mails are shown. Otherwise the address must
      // match exactly, including upper and lower case.
      const mails = backend.outbox.mails.filter((mail) => !to || mail.to === to);
      // The html helper escapes plain strings and inserts nested html results as they are. It
      // prints nothing for undefined or null, which is why an absent senderName or replyTo needs
      // no fallback.
      return c.html(
        page(
          "Boîte d’envoi",
          html`${mails.map(
            ({ subject, to: reader, sentAt, text, code, link, contents, senderName, replyTo }) =>
              html`<article>
                <h2>${subject}</h2>
                <small>
                  À ${reader}, le
                  ${day.format(new Date(sentAt))}${senderName && ` — de ${senderName}`}${replyTo && `, réponse à ${replyTo}`}
                </small>
                <p class="text">${text}</p>
                ${contents?.map(({ path, label }) => html`<p><a href="${path}">${label}</a></p>`)}
                ${code ? html`<p class="code">${code}</p>` : ""}
                ${link ? html`<a class="button" href="${link.path}">${link.label}</a>` : ""}
              </article>`,
          )}
          ${mails.length ? "" : html`<p>Aucun message.</p>`}`,
        ),
      );
    });
