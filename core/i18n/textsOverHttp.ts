import type { BackendModule } from "i18next";
import { fetchEarly } from "../early/answers";
import { env } from "../settings/env";
import { readTexts } from "./readTexts";
import { textsUrl } from "./textsUrl";

const load = async (language: string, namespace: string) => {
  const url = textsUrl(language, namespace, env.APP_VERSION);
  const response = await fetchEarly(url, url);
  if (!response.ok) throw new Error(`No texts: ${response.status}`);
  return readTexts(language, await response.text());
};

/** Brings each group of texts when a screen first asks for it. */
export const textsOverHttp: BackendModule = {
  type: "backend",
  init: () => undefined,
  read: (language, namespace, done) => {
    // `true` beside an error has the library try again.
    load(language, namespace).then(
      (texts) => done(null, texts),
      (error) => done(error, true),
    );
  },
};
