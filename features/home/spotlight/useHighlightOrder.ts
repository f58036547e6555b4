import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import type { namedOperations } from "../../../core/graphql/namedOperations.generated";
import { toast } from "../../../core/notices/toasts";
import { moveListItem } from "../../../ui/lists/moveListItem";
import { useOwnOrder } from "../../../ui/lists/useOwnOrder";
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
  const { own, setOwn, send } = useOwnOrder<Highlight>(() =>
    client.refetchQueries({ include: lists }),
  );
  const stored = data?.highlightPagination.edges.map(({ node }) => node);

  const settle = (change: () => Promise<unknown>, onDone?: () => void) =>
    send(async () => {
      try {
        await change();
        onDone?.();
        return true;
      } catch {
        toast.error(t("components.homeViewSpotlightReorderModal.errors.generic"));
        return false;
      }
    });

  const move = ({ id }: Highlight, from: number, to: number) => {
    setOwn(moveListItem(own ?? stored ?? [], from, to));
    void settle(() => reorder({ variables: { highlightId: id, input: { position: to } } }));
  };

  const remove = ({ id }: Highlight) =>
    settle(
      () => deleteHighlight({ variables: { highlightId: id } }),
      () => setOwn((current) => (current ?? stored)?.filter((one) => one.id !== id)),
    );

  return { highlights: own ?? stored, hasFailed: Boolean(error), refetch, move, remove };
};
