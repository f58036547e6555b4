/*
 * Lays a local order of ids over the stored contacts, so that a dropped row stays where it was put
 * while its position is saved. Only ids are kept locally; the contacts themselves come from the
 * stored list on each render.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { moveListItem } from "../../../ui/lists/moveListItem";
import { useOwnOrder } from "../../../ui/lists/useOwnOrder";
import { useContactsListSetContactPositionMutation } from "./PointsOfContactAdministration.generated";

/** The contacts as the administrator has just put them, until the server says the same. */
export const useContactOrder = (stored: readonly ContactItemFragment[]) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.DraggableContactsList" });
  const client = useApolloClient();
  const [setPosition] = useContactsListSetContactPositionMutation();
  const { own, setOwn, send } = useOwnOrder<string>(() =>
    refreshList(client, "pointsOfContactPagination"),
  );

  // Returns true or false to send, and runs onDone only after a confirmed save.
  const put = (pointOfContactId: string, position: number, onDone?: () => void) =>
    void send(async () => {
      const answer = await setPosition({
        variables: { pointOfContactId, input: { position } },
      }).catch(() => undefined);
      const isSaved = Boolean(answer?.data?.pointOfContactSetPosition);
      if (isSaved) onDone?.();
      else toast.error(t("error"));
      return isSaved;
    });

  const byId = new Map(stored.map((contact) => [contact.id, contact]));
  // Without an own order this is an empty set.
  const known = new Set(own);
  // Ids no longer stored drop out, and contacts the order doesn't know go to the end. With own c,
  // a, b and stored a, c, d, the result is c, a, d.
  const contacts = own
    ? [...own.flatMap((id) => byId.get(id) ?? []), ...stored.filter(({ id }) => !known.has(id))]
    : stored;

  return {
    contacts,
    // The own order is set before the request goes out, otherwise the row would jump back until
    // the answer. Positions count from 0, like the indexes of the list.
    move: ({ id }: ContactItemFragment, from: number, to: number) => {
      const order = contacts.map((contact) => contact.id);
      setOwn(moveListItem(order, from, to));
      put(id, to, () => toast.success(t("changesSaved")));
    },
    // Sends position 0 without setting an own order and without a success toast.
    moveFirst: (id: string) => put(id, 0),
  };
};
