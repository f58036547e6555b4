/*
 * Shows the ticket cart of one session within a gathering.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { GatheringCartView } from "../../../../../features/events/ticket-selection/GatheringCartView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/gathering/$gatheringId/cart/$sessionId",
)({ component: CartScreen });

function CartScreen() {
  // The path names gatheringId and sessionId become props, so renaming either one changes what the
  // view receives.
  return <GatheringCartView {...Route.useParams()} />;
}
