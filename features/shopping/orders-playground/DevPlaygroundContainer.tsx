/*
 * Stands between the loaded groups and whatever draws them, so that a developer can replace them
 * for a while. The panel opens the editor or clears the edit, the editor saves one, and `children`
 * gets the result.
 */
import { useState, type ReactNode } from "react";
import { orderGroupKey, type OrderGroup } from "../orders-data/groupOrders";
import { DevPlaygroundEditorDialog } from "./DevPlaygroundEditorDialog";
import { DevPlaygroundPanel } from "./DevPlaygroundPanel";

interface DevPlaygroundContainerProps {
  groupedOrders: readonly OrderGroup[];
  children: (groupedOrders: readonly OrderGroup[]) => ReactNode;
}

/** Shows the orders page with groups that a developer has written, until others arrive. */
const DevPlaygroundContainer = ({ groupedOrders, children }: DevPlaygroundContainerProps) => {
  const [edited, setEdited] = useState<readonly OrderGroup[]>();
  const [isOpen, setIsOpen] = useState(false);
  // Only the keys are compared. A refetch that brings the same groups in a new array keeps the
  // edit; an added or missing group drops it.
  const live = groupedOrders.map(orderGroupKey).join();
  const [seen, setSeen] = useState(live);
  if (seen !== live) {
    setSeen(live);
    setEdited(undefined);
  }
  // Without an edit this is the same array that came in, which the caller can test by identity. A
  // saved empty list still counts as an edit.
  const shown = edited ?? groupedOrders;

  return (
    <>
      <DevPlaygroundPanel
        onOpenPlayground={() => setIsOpen(true)}
        onClearPlayground={() => setEdited(undefined)}
      />
      <DevPlaygroundEditorDialog
        groupedOrders={shown}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onSave={setEdited}
      />
      {children(shown)}
    </>
  );
};

export default DevPlaygroundContainer;
