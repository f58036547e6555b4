/*
 * Shows one newsletter, chosen by the id in the path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NewsletterPage } from "../../../../../features/communication/newsletter-dashboard/NewsletterPage";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/relation/mail/$newsletterId",
)({
  component: NewsletterScreen,
});

function NewsletterScreen() {
  const { newsletterId } = Route.useParams();
  // The key gives each newsletter its own component instance, so local state is not shared between
  // two ids.
  return <NewsletterPage key={newsletterId} newsletterId={newsletterId} />;
}
