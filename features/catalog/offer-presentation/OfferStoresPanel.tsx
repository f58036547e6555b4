import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { TextInput } from "../../../ui/forms/TextInput";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Text } from "../../../ui/text/Text";
import { OfferStoreAddress } from "./OfferStoreAddress";
import type { useOfferStores } from "./useOfferStores";

const step = 12;

export interface OfferStoresDialogProps {
  opened: boolean;
  onClose: () => void;
  offerName: string;
  found: ReturnType<typeof useOfferStores>;
}

const OfferStoresPanel = ({ opened, onClose, offerName, found }: OfferStoresDialogProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.availability.stores",
  });
  const field = useRef<HTMLInputElement>(null);
  const [visibleCount, setVisibleCount] = useState(step);
  const { stores, status, hasMore, search } = found;
  const searchSoon = useDebouncedCallback(found.searchFor);
  const isEmpty = stores.length === 0;

  const showMore = () => {
    if (visibleCount + step > stores.length && search && hasMore) found.readMore();
    setVisibleCount(visibleCount + step);
  };

  return (
    <Dialog
      opened={opened}
      onOpenChange={() => {
        searchSoon.cancel();
        setVisibleCount(step);
        onClose();
      }}
      initialFocus={field}
      title={t("title")}
      description={t("description")}
      descriptionHidden
    >
      <Text>{offerName}</Text>
      <Divider top={4} bottom={4} />
      <TextInput
        ref={field}
        type="search"
        aria-label={t("inputPlaceholder")}
        placeholder={t("inputPlaceholder")}
        onChange={({ target }) => {
          setVisibleCount(step);
          searchSoon(target.value);
        }}
      />
      <div className="mt-4 min-h-80" aria-busy={status === "loading"}>
        {isEmpty && status === "loading" && <Loader size="medium" className="mx-auto my-8" />}
        {isEmpty && status === "done" && <EmptyState size="small" className="py-6" />}
        <ul className="grid gap-4 md:grid-cols-2">
          {stores.slice(0, visibleCount).map(({ node }) => (
            <li key={node.id}>
              <OfferStoreAddress address={node.address} />
            </li>
          ))}
        </ul>
        {status === "failed" && <QueryError size="small" onRetry={found.readMore} />}
        {status !== "failed" &&
          (stores.length > visibleCount || (search && hasMore && !isEmpty)) && (
            <Button
              fluid
              variant="stroke"
              loading={status === "loading" && stores.length <= visibleCount}
              onClick={showMore}
              className="mt-6"
            >
              {t("seeMore")}
            </Button>
          )}
      </div>
    </Dialog>
  );
};

export default OfferStoresPanel;
