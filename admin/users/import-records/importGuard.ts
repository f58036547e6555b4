import { redirect } from "@tanstack/react-router";
import type { RouterContext } from "../../../frame/session/routerContext";
import type { ImportStatus, ImportType } from "../../../core/graphql/types.generated";
import { ImportDocument } from "./ImportRecords.generated";

interface GuardInput {
  context: Pick<RouterContext, "graphqlClient">;
  params: { importId: string };
}

/** What the screen of one import knows from the start. */
export interface ImportRouteContext {
  importObject: {
    status: ImportStatus;
    /** None until the server has read the file. */
    data: Record<string, unknown> | null;
    type: ImportType;
  };
  importId: string;
}

/** Gives the screen its import; one that doesn't load leads back to the list of all. */
export const importGuard = async ({
  context,
  params: { importId },
}: GuardInput): Promise<ImportRouteContext> => {
  const answer = await context.graphqlClient
    .query({ query: ImportDocument, variables: { importId } })
    .catch(() => undefined);
  const found = answer?.data?.import;
  if (!found) throw redirect({ to: "/admin/dashboard/import", replace: true });
  const { status, recap: data, type } = found;
  return { importObject: { status, data, type }, importId };
};
