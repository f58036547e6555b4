/*
 * Serves the page on which a person pays for a pending registration, and gives out the address of
 * that page. The address is refused for a registration that is not the viewer's, not pending or no
 * longer payable. Opening it shows what is due, and the page's form posts back to the same
 * address, so one handler deals with both requests. Both ways in share the same lookup and the
 * same test of what is payable, since places may be lost between handing out the link and using
 * it.
 */
import { Hono, type Context as HonoContext } from "hono";
import { html } from "hono/html";
import { formatMoney } from "../../core/money/money";
import type { Backend } from "../backend";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { standInPage } from "../rest/standInPage";
import { paymentTexts } from "../shopping/paymentTexts";
import { mailConfirmation } from "./mails";
import { isHeld, ticketsOf } from "./places";
import { eventOf, viewerOf } from "./read";
import type { GatheringSessionRecord, RegistrationRecord } from "./records";

const texts = {
  fr: {
    ...paymentTexts.fr,
    leave: "Revenir à l’évènement sans payer",
    back: "Revenir à l’évènement",
    free: "Les places ne sont plus réservées",
    freeText:
      "Elles attendaient ce paiement depuis plus d’une heure, ou ont été annulées. Rien n’a été payé.",
  },
  en: {
    ...paymentTexts.en,
    leave: "Back to the event without paying",
    back: "Back to the event",
    free: "The places are no longer reserved",
    freeText:
      "They had waited for this payment for more than an hour, or were cancelled. Nothing has been paid.",
  },
};

type Language = keyof typeof texts;

interface Found {
  session: GatheringSessionRecord;
  registration: RegistrationRecord;
}

/**
 * Registrations live inside their sessions, so every session is searched. The session comes along
 * because the prices and the cancellation are kept there. Cancelled and deleted sessions are found
 * too; `isPayable` turns them away.
 */
const findRegistration = ({ db }: Pick<Context, "db">, id: string): Found | undefined => {
  for (const session of db.gatheringSessions.all()) {
    const registration = session.registrations.find((one) => one.id === id);
    if (registration) return { session, registration };
  }
  return undefined;
};

/** The address at which the viewer pays for a registration of their own. */
export const checkoutUrl = (context: Context, id: string): string => {
  const found = findRegistration(context, id);
  // An unknown id gives undefined here, which equals no user's id, so a missing registration and
  // another person's get the same answer. Past this check `found` is defined.
  if (found?.registration.userId !== viewerOf(context).id)
    throw new ApiError("gathering-session-registration/not-found");
  if (found.registration.status !== "PENDING")
    throw new ApiError("gathering-session-registration/already-paid");
  if (!isPayable(context, found))
    throw new ApiError("gathering-session-registration/expired", "The places are free again");
  // The page takes its language from the query alone, so the address has to carry it.
  return `${context.origin}/api/gathering/payment/${id}?lang=${context.language}`;
};

/**
 * `isHeld` is also true for an accepted registration of any age, so callers look at the status
 * first. A pending one last updated at 09:00 is payable until just before 10:00; at 10:00 sharp it
 * is not.
 */
const isPayable = (
  context: Pick<Context, "db" | "now">,
  { session, registration }: Found,
): boolean =>
  isHeld(registration, context.now()) &&
  !session.cancelledAt &&
  !session.deletedAt &&
  !eventOf(context, session).cancelledAt;

const payPage = ({ session, registration }: Found, name: string, language: Language) => {
  const text = texts[language];
  const other = language === "fr" ? "en" : "fr";
  // Prices at which this registration has no ticket are left out of the list.
  const lines = session.prices.flatMap((price) => {
    const count = ticketsOf([registration], price.id).length;
    return count > 0 ? [{ price, count }] : [];
  });
  // Two tickets at 10 and one at 5 make a sum of 25, which is then formatted for the language.
  const due = formatMoney(
    lines.reduce((sum, { price, count }) => sum + price.price * count, 0),
    language,
    2,
  );
  return standInPage(
    language,
    text.title,
    html`<header>
        <h1>${text.title}</h1>
        <a href="?lang=${other}" lang="${other}">${text.other}</a>
      </header>
      <p class="note">${text.standIn}</p>
      <p><strong>${name}</strong><br />${session.name}</p>
      <ul>
        ${lines.map(
          ({ price, count }) => html`<li><span>${count} ×</span><span>${price.name}</span></li>`,
        )}
      </ul>
      <p class="due"><span>${text.due}</span><strong>${due}</strong></p>
      <form method="post">
        <button name="answer" value="pay">${text.pay} ${due}</button>
        <button name="answer" value="refuse" class="quiet">${text.refuse}</button>
      </form>
      <nav><a href="/gathering/${session.gatheringId}">${text.leave}</a></nav>`,
  );
};

/**
 * The reason picks both texts: "free" is the title's key and "freeText" the paragraph's. A new
 * reason needs both keys in each language.
 */
const nothingToPay = (reason: "free" | "unknown", language: Language, back: string) => {
  const text = texts[language];
  return standInPage(
    language,
    text[reason],
    html`<h1>${text[reason]}</h1>
      <p>${text[`${reason}Text`]}</p>
      <a class="button" href="${back}">${text.back}</a>`,
  );
};

/** The payment provider's page for places at an event. It works without scripts, and takes no card. */
export const gatheringPayment = (backend: Backend) => {
  // `choice` is absent on a GET and comes unchecked from the form on a POST, hence `unknown`. The
  // order of the checks matters: someone who has paid or refuses goes back to the event even when
  // the places have since expired.
  const answer = (c: HonoContext, choice?: unknown) => {
    const moment = { db: backend.db, now: backend.clock.now, outbox: backend.outbox };
    const language = c.req.query("lang") === "en" ? "en" : "fr";
    const found = findRegistration(moment, c.req.param("id") ?? "");
    if (!found) return c.html(nothingToPay("unknown", language, "/gathering/dashboard"), 404);
    const { session, registration } = found;
    const gathering = eventOf(moment, session);
    const back = `/gathering/${gathering.id}`;
    // Paid already, here or in another tab.
    if (registration.status === "ACCEPTED" || choice === "refuse") return c.redirect(back, 303);
    // Checked again on both requests, as the hour may run out while the page stands open.
    if (!isPayable(moment, found)) return c.html(nothingToPay("free", language, back), 409);
    // Only the exact answer "pay" goes further. A GET, or any other value, shows the page and
    // changes nothing.
    if (choice !== "pay") return c.html(payPage(found, gathering.name, language));
    // The record is changed in place with no update call, so this relies on the lookup handing out
    // the stored record itself. Nothing is awaited between the checks above and this line, so no
    // other request can come in between.
    registration.status = "ACCEPTED";
    registration.updatedAt = moment.now().toISOString();
    mailConfirmation(moment, gathering, session, registration);
    // A 303 makes the browser fetch the event with a GET, so reloading there does not post the
    // form again.
    return c.redirect(back, 303);
  };

  return new Hono()
    .use(async (c, next) => {
      // The headers are set once the handler is done, so they go on the redirects and the refusals
      // as well as on the page. The policy lets the page load nothing and run no script; inline
      // styles and a form to its own origin are all it allows.
      await next();
      c.header(
        "Content-Security-Policy",
        "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; base-uri 'none'; frame-ancestors 'none'",
      );
      // Without this, going back after paying could show a stored copy of the form.
      c.header("Cache-Control", "no-store");
      c.header("Referrer-Policy", "no-referrer");
    })
    .get("/:id", (c) => answer(c))
    .post("/:id", async (c) => answer(c, (await c.req.parseBody()).answer));
};
