/*
 * Shows the company's highlights in a dialog as a sortable list, with a card for each that can
 * take it out. useHighlightOrder holds the data and the changes; this component hands move to the
 * list and remove to the cards. The button at the bottom just closes: there is no save step here.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { Alert } from "../../../ui/feedback/Alert";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SortableList } from "../../../ui/lists/SortableList";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Translation } from "../../../ui/text/Translation";
import { HomeViewSpotlightReorderModalCard } from "./HomeViewSpotlightReorderModalCard";
import { useHighlightOrder } from "./useHighlightOrder";

interface HomeViewSpotlightReorderModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Where administrators put the company's pins in order and take them off the front page. */
export const HomeViewSpotlightReorderModal = ({
  isOpen,
  onClose,
}: HomeViewSpotlightReorderModalProps) => {
  const { t } = useTranslation("home", { keyPrefix: "components.homeViewSpotlightReorderModal" });
  // Called whatever isOpen says, so the hook runs while the dialog is closed too.
  const { highlights, hasFailed, refetch, move, remove } = useHighlightOrder();

  const list = () => {
    // Once there are highlights, even an empty list, they stay on show though hasFailed may be
    // set. The error and the loader are for when there is nothing to list.
    if (highlights)
      return (
        <SortableList
          label={t("title")}
          items={highlights}
          keyOf={({ id }) => id}
          onMove={move}
          className="flex max-h-[400px] flex-col gap-2 overflow-y-auto"
          renderItem={(highlight, _index, handle) => (
            <HomeViewSpotlightReorderModalCard
              highlight={highlight}
              onDelete={() => remove(highlight)}
              handle={handle}
            />
          )}
        />
      );
    return hasFailed ? (
      <QueryError size="small" onRetry={() => refetch()} />
    ) : (
      <div className="grid h-40 place-items-center">
        <Loader />
      </div>
    );
  };

  // Translation gets the whole key, namespace and path included, since the keyPrefix above belongs
  // to t alone.
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={onClose}
      title={t("title")}
      description={t("descriptionHidden")}
      descriptionHidden
    >
      <div className="flex flex-col gap-4">
        <Alert>
          <Translation i18nKey="home:components.homeViewSpotlightReorderModal.description" />
        </Alert>
        {list()}
        <Button variant="stroke" color="neutral" fluid onClick={onClose}>
          {t("buttons.close")}
        </Button>
      </div>
    </Dialog>
  );
};
