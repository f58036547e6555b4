import { lazyOverlay } from "../../ui/overlays/lazyOverlay";
import { useSelectedCompany } from "../../frame/layout/AuthenticatedLayoutContext";
import { needsConsents } from "./needsConsents";
import { useShowStopperNewsletterViewerQuery } from "./ShowStopperOverlay.generated";

const ShowStopperPanel = lazyOverlay(() => import("./ShowStopperPanel"));

interface ShowStopperOverlayProps {
  logoUrl: string | null;
  displayName: string | null;
}

/** Covers every screen until the viewer has answered what must be answered first. */
export const ShowStopperOverlay = (props: ShowStopperOverlayProps) => {
  const { features } = useSelectedCompany();
  const viewer = useShowStopperNewsletterViewerQuery().data?.viewer;
  if (!viewer) return null;
  return <ShowStopperPanel opened={needsConsents(viewer, features)} viewer={viewer} {...props} />;
};
