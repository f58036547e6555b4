import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import type { namedOperations } from "../../../core/graphql/namedOperations.generated";
import { toast } from "../../../core/notices/toasts";
import { moveListItem } from "../../../ui/lists/moveListItem";
import {
  useHomeViewSpotlightBlockReorderModalDeleteMutation,
  useHomeViewSpotlightBlockReorderModalQuery,
  useHomeViewSpotlightBlockReorderModalReorderMutation,
  type HomeViewSpotlightBlockReorderModalHighlightFragment as Highlight,
} from "./HomeSpotlight.generated";
import { companySpotlightVariables } from "./spotlightQuery";

const lists: (keyof typeof namedOperations.Query)[] = [
  "HomeViewSpotlightBlockReorderModal",
  "SpotlightCarousel",
];

/** The company's pins as the administrator has just put them, until the server says the same. */
export const useHighlightOrder = () => {
  const { t } = useTranslation("home");
  const client = useApolloClient();
  const { data, error, refetch } = useHomeViewSpotlightBlockReorderModalQuery({
    variables: companySpotlightVariables,
  });
  const [reorder] = useHomeViewSpotlightBlockReorderModalReorderMutation();
  const [deleteHighlight] = useHomeViewSpotlightBlockReorderModalDeleteMutation();
  const [own, setOwn] = useState<readonly Highlight[]>();
  const [isMoving, setIsMoving] = useState(false);
  const running = useRef(0);
  const stored = data?.highlightPagination.edges.map(({ node }) => node);

  /** Runs one change, then shows what the server holds, once no other change is on its way. */
  const settle = async (change: () => Promise<unknown>, onDone?: () => void) => {
    running.current += 1;
    let isDone = true;
    try {
      await change();
      onDone?.();
    } catch {
      isDone = false;
      toast.error(t("components.homeViewSpotlightReorderModal.errors.generic"));
    }
    // After a failure too: it may have been done all the same.
    const isRead = await client.refetchQueries({ include: lists }).then(
      () => true,
      () => false,
    );
    running.current -= 1;
    // Saved, but not read again: the administrator's own order is the newest there is.
    if ((isRead || !isDone) && running.current === 0) setOwn(undefined);
  };

  const move = async ({ id }: Highlight, from: number, to: number) => {
    setOwn(moveListItem(own ?? stored ?? [], from, to));
    setIsMoving(true);
    await settle(() => reorder({ variables: { highlightId: id, input: { position: to } } }));
    setIsMoving(false);
  };

  const remove = ({ id }: Highlight) =>
    settle(
      () => deleteHighlight({ variables: { highlightId: id } }),
      () => setOwn((current) => (current ?? stored)?.filter((one) => one.id !== id)),
    );

  return { highlights: own ?? stored, hasFailed: Boolean(error), refetch, isMoving, move, remove };
};
