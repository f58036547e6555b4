/*
 * Shows the button for an item's note and the dialog in which the note is written, changed or
 * deleted. The button follows item.comment as it is now, while the dialog follows a copy taken at
 * the press. The form gets that copy and closes the dialog through onClose.
 */
import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Button } from "../../../ui/controls/Button";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { Dialog } from "../../../ui/overlays/Dialog";
import { Translation } from "../../../ui/text/Translation";
import type { OrderOfferFragment } from "../orders-data/OrdersData.generated";
import { menuLoader } from "./OrderMenu";

/**
 * The form comes by dynamic import, so the Suspense in the dialog shows menuLoader until it has
 * arrived.
 */
const OrderCommentForm = patientLazy(() => import("./OrderCommentForm"));

const texts = "orders-v2:components.OrderCartComment";

/** The employee's own note on an order item, such as what is left on a card. */
export const OrderCartComment = ({ item }: { item: OrderOfferFragment }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderCartComment" });
  const { track } = useTracking();
  const [opened, setOpened] = useState(false);
  // The dialog stays what it was opened as, also while it closes after a save.
  const [note, setNote] = useState("");

  // Takes the copy afresh at each press, so a note saved earlier is there when the dialog opens
  // again. A missing comment becomes an empty string, which stands for "no note yet" below.
  const open = () => {
    track("u_orders_note-button_click");
    setNote(item.comment ?? "");
    setOpened(true);
  };

  const label = t(item.comment ? "viewNote" : "addNote");
  const icon = item.comment ? "EditSimpleOutline" : "PencilPlusOutline";
  // Once articles are delivered, the archive and download buttons may share the row, so this one
  // shrinks to its icon. The aria-label keeps its name readable then.
  const isDelivered = item.productArticlePagination.totalCount > 0;
  // Read from the copy: after a first note is saved, item.comment may be filled already, but the
  // title stays that of "create".
  const mode = note ? "update" : "create";

  return (
    <>
      <CountBadge count={item.comment ? 1 : 0} dot position="round">
        <Button
          size="small"
          color="inverse"
          className="border-neutral-light"
          aria-label={label}
          onClick={open}
          {...(isDelivered ? { iconOnly: icon } : { iconLeft: icon, children: label })}
        />
      </CountBadge>
      <Dialog
        opened={opened}
        onOpenChange={setOpened}
        title={t(`${mode}Title`)}
        description={
          <Translation
            i18nKey={`${texts}.${mode}Description`}
            values={{ articleName: item.offer.name }}
            components={{ 1: <strong /> }}
          />
        }
      >
        <Suspense fallback={menuLoader}>
          <OrderCommentForm orderItemId={item.id} note={note} onClose={() => setOpened(false)} />
        </Suspense>
      </Dialog>
    </>
  );
};
