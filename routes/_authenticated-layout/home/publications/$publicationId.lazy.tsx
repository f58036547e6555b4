/*
 * Shows one publication by the id in its path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PublicationDetailsPage } from "../../../../features/communication/publication-list/PublicationDetailsPage";

export const Route = createLazyFileRoute("/_authenticated-layout/home/publications/$publicationId")(
  {
    component: PublicationScreen,
  },
);

function PublicationScreen() {
  // Without a key, another publication reaches the same page instance as a changed prop.
  return <PublicationDetailsPage publicationId={Route.useParams().publicationId} />;
}
