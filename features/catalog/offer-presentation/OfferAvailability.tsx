/*
 * Says where an offer can be used: in stores, online, across the country or in a mix of these. The
 * number of stores and two flags choose a title and sometimes a detail, which is either text or a
 * button that opens the stores in a dialog. That button's component holds the open state and
 * shares one store lookup with the dialog.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { OfferAvailabilityFragment } from "./OfferPresentation.generated";
import { OfferStoresDialog } from "./OfferStoresDialog";
import { streetLine } from "./OfferStoreAddress";
import { useOfferStores } from "./useOfferStores";

interface OfferAvailabilityProps {
  offerAvailability: OfferAvailabilityFragment;
  campaignId: string;
}

const StoresButton = ({ offerAvailability: offer, campaignId }: OfferAvailabilityProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const found = useOfferStores(offer, campaignId);
  return (
    <>
      <button
        type="button"
        className="min-h-6 text-caption font-semibold underline underline-offset-2"
        onClick={() => {
          // Called on the click, so readAll doesn't run for a dialog that nobody opens.
          found.readAll();
          setIsOpen(true);
        }}
      >
        {t("campaignDetails.offers.offer.availability.discoverButton")}
      </button>
      <OfferStoresDialog
        opened={isOpen}
        onClose={() => {
          // The lookup lives in this component and outlasts a closed dialog, so the search is
          // reset here for the next opening.
          found.searchFor("");
          setIsOpen(false);
        }}
        offerName={offer.name}
        found={found}
      />
    </>
  );
};

/** Where the offer can be used. */
export const OfferAvailability = ({ offerAvailability, campaignId }: OfferAvailabilityProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.availability",
  });
  const { availableOnline, availableCountry, storePagination } = offerAvailability;
  const count = storePagination.totalCount;
  const brand = offerAvailability.brand?.name ?? "";
  const address = storePagination.edges[0]?.node.address;

  // The first match wins, so the order matters. One store plus online use takes the first case and
  // shows the dialog button, not the address; three stores with availableCountry but no online use
  // give the plain store count.
  const [title, detail] = (() => {
    // Only an element so far: StoresButton mounts, and useOfferStores runs, just in the cases that
    // return it.
    const dialog = <StoresButton offerAvailability={offerAvailability} campaignId={campaignId} />;
    if (count >= 1 && availableOnline)
      return [t("multipleStoresAndOnline.title", { count }), dialog];
    if (count > 1) return [t("multipleStores.title", { numberOfStores: count }), dialog];
    // A sole store is described by its own city and street. The count and the edges are separate
    // values, hence the care for a missing address.
    if (count === 1) return [address?.city, streetLine(address ?? null)];
    if (availableOnline && availableCountry)
      return [t("everywhere.title"), t("everywhere.detail", { brand })];
    if (availableOnline) return [t("online.title")];
    if (availableCountry) return [t("national.title"), t("national.detail", { brand })];
    return [];
  })();
  // Reached with no stores and neither flag set, or when a sole store yields neither a city nor a
  // street.
  if (!title && !detail) return null;

  return (
    <div className="flex gap-2">
      <KitIcon name="GeolocOutline" size={20} className="mt-px shrink-0" />
      <div className="flex min-w-0 flex-wrap items-baseline gap-x-2">
        <Text semibold>{title}</Text>
        {detail && (
          <Text as="div" type="caption" className="text-neutral-medium">
            {detail}
          </Text>
        )}
      </div>
    </div>
  );
};
