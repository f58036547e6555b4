import type { ShowStopperNewsletterViewerQuery } from "./ShowStopperOverlay.generated";

export type ConsentingViewer = NonNullable<ShowStopperNewsletterViewerQuery["viewer"]>;

interface CompanyFeatures {
  communication: boolean;
  mailing: boolean;
}

/** Whether the viewer has still to accept the terms or to choose a newsletter that they may get. */
export const needsConsents = (
  { termsAcceptedAt, preferences }: ConsentingViewer,
  features: CompanyFeatures | null | undefined,
): boolean => {
  const { global, partner, company } = preferences?.properties?.newsletters ?? {};
  const isUndecided = (choice: boolean | null | undefined) => typeof choice !== "boolean";
  return (
    !termsAcceptedAt ||
    isUndecided(global) ||
    isUndecided(partner) ||
    Boolean(features?.communication && features.mailing && isUndecided(company))
  );
};
