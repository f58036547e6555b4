import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import type { GraphqlClient } from "../../core/graphql/client";
import { RootIndexDocument } from "../../core/graphql/RootIndex.generated";
import { bootSupportChat } from "../../core/services/bootSupportChat";
import { forgetPerson } from "../../core/session/forgetPerson";
import { tellOtherTabs } from "../../core/session/otherTabs";
import { unansweredBy, toRouterContext } from "./routerContext";

/**
 * To call after every successful sign-in, before leaving for another page: drops all data of the
 * visitor before and tells the guards who is there now. Without an answer these offer to try again:
 * the session is open, and the code or link that opened it works only once.
 */
export const useEnterApplication = () => {
  const client: GraphqlClient = useApolloClient();
  const router = useRouter();
  return async () => {
    tellOtherTabs();
    const { viewer: before } = router.options.context;
    // Other queries tell their own screens of a failure.
    await client.resetStore().catch(() => undefined);
    const result = await client.query({ query: RootIndexDocument, errorPolicy: "all" });
    const context = toRouterContext(client, result.data, unansweredBy(result));
    if (before && before.id !== context.viewer?.id) {
      await forgetPerson();
      bootSupportChat();
    }
    router.update({ ...router.options, context });
  };
};
