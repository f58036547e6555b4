import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { moveListItem } from "../../../ui/lists/moveListItem";
import { useContactsListSetContactPositionMutation } from "./PointsOfContactAdministration.generated";

const sendDelay = 500;

/** The contacts as the administrator has just put them, until the server says the same. */
export const useContactOrder = (stored: readonly ContactItemFragment[]) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.DraggableContactsList" });
  const client = useApolloClient();
  const [setPosition] = useContactsListSetContactPositionMutation();
  const [own, setOwn] = useState<readonly string[]>();
  const running = useRef(0);
  const latest = useRef<Promise<unknown>>(Promise.resolve());

  /** One after the other: on a slow network, moves would else arrive in another order. */
  const send = async (pointOfContactId: string, position: number, onDone?: () => void) => {
    running.current += 1;
    await new Promise((resolve) => setTimeout(resolve, sendDelay));
    const sending = latest.current.then(() =>
      setPosition({ variables: { pointOfContactId, input: { position } } }),
    );
    latest.current = sending.catch(() => undefined);
    const answer = await sending.catch(() => undefined);
    if (answer?.data?.pointOfContactSetPosition) onDone?.();
    else toast.error(t("error"));
    if (running.current === 1) await refreshList(client, "pointsOfContactPagination");
    running.current -= 1;
    // What is on its way must not jump back: the last one shows what the server holds.
    if (running.current === 0) setOwn(undefined);
  };

  const byId = new Map(stored.map((contact) => [contact.id, contact]));
  const known = new Set(own);
  const contacts = own
    ? [...own.flatMap((id) => byId.get(id) ?? []), ...stored.filter(({ id }) => !known.has(id))]
    : stored;

  return {
    contacts,
    move: ({ id }: ContactItemFragment, from: number, to: number) => {
      const order = contacts.map((contact) => contact.id);
      setOwn(moveListItem(order, from, to));
      void send(id, to, () => toast.success(t("changesSaved")));
    },
    moveFirst: (id: string) => void send(id, 0),
  };
};
