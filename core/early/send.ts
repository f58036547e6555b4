// Who is there, whether there is room, and the texts are asked for while the application itself still arrives. This file
// is a script of its own, so it stays small and knows no library.
import "./canParse";
import { requestHeaders } from "../graphql/requestHeaders";
import { text as query } from "../graphql/rootIndexText.generated";
import { languageChoice } from "../i18n/languageChoice";
import { defaultLanguage, languages } from "../i18n/languages";
import { startNamespaces, textsUrl } from "../i18n/textsUrl";
import { browserId } from "../platform/browserId";
import { startBrowserMonitoring } from "../services/browserMonitoring";
import { unchecked as settings } from "../settings/unchecked";
import { sendEarly } from "./answers";
import { showDrawnScreen, startAfterPaint } from "./drawnScreen";
import { askAgainForLostScripts } from "./lostScripts";
import { waitingRoomRequest } from "./waitingRoomRequest";

startBrowserMonitoring().catch((error: unknown) => console.warn("No monitoring:", error));

const chosen = languageChoice.detect() as string[];
const language =
  chosen.find((code) => languages.some((known) => known === code)) ?? defaultLanguage;

askAgainForLostScripts();
showDrawnScreen(language);
void startAfterPaint();

if (settings.APP_API_URL_GQL)
  sendEarly("RootIndex", settings.APP_API_URL_GQL, {
    method: "POST",
    credentials: "include",
    headers: {
      "Content-Type": "application/json",
      "apollographql-client-name": settings.APP_GRAPHQL_CLIENT_NAME ?? "",
      "apollographql-client-version": settings.APP_GRAPHQL_CLIENT_VERSION ?? "",
      ...requestHeaders(language),
    },
    body: JSON.stringify({ operationName: "RootIndex", variables: {}, query }),
  });

const id = browserId();
if (id && settings.APP_WAITING_ROOM_URL)
  sendEarly("waiting room", settings.APP_WAITING_ROOM_URL, waitingRoomRequest(id));

for (const namespace of startNamespaces) {
  const url = textsUrl(language, namespace, settings.APP_VERSION);
  sendEarly(url, url);
}

// The sign-in is drawn without the other screens' routes. Everywhere else nothing is.
const { pathname } = window.location;
const wanted = [
  !pathname.startsWith("/auth/login") && 'link[rel="routes"]',
  /^\/(home\/?)?$/.test(pathname) && 'link[rel="home"]',
].filter(Boolean);
if (wanted.length)
  for (const link of document.querySelectorAll<HTMLLinkElement>(wanted.join()))
    link.rel = link.as ? "preload" : "modulepreload";
