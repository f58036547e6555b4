/*
 * Opens the publication whose id stands in the address for editing.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PublicationUpdateView } from "../../../../../features/communication/publication-form/PublicationUpdateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/feed/update/$publicationId")(
  { component: PublicationUpdateScreen },
);

function PublicationUpdateScreen() {
  const { publicationId } = Route.useParams();
  // The key mounts a new view when the id changes, so that no state of one publication carries
  // over to the next.
  return <PublicationUpdateView key={publicationId} publicationId={publicationId} />;
}
