import { graphqlClient } from "../../core/graphql/client";
import { RootIndexDocument } from "../../core/graphql/RootIndex.generated";
import { i18nSetup } from "../../core/i18n/setup";

/** Development shows the components there, in place of the application. */
export const isGallery = import.meta.env.DEV && window.location.pathname.startsWith("/gallery");

// The texts, and who is there, are on their way before the rest of the code is even read. What
// fails is asked for again, and shown, by the application itself.
if (!isGallery) {
  void i18nSetup();
  graphqlClient.query({ query: RootIndexDocument, errorPolicy: "all" }).catch(() => undefined);
}
