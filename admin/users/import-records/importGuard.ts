import { redirect } from "@tanstack/react-router";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import type { RouterContext } from "../../../frame/session/routerContext";
import type { ImportStatus, ImportType } from "../../../core/graphql/types.generated";
import { ImportDocument } from "./ImportRecords.generated";

interface GuardInput {
  context: Pick<RouterContext, "graphqlClient">;
  params: { importId: string };
}

/** What the screen of one import knows from the start. */
export interface ImportRouteContext {
  /** None when the question failed: it can be asked again. */
  importObject?: {
    status: ImportStatus;
    /** None until the server has read the file. */
    data: Record<string, unknown> | null;
    type: ImportType;
  };
  importId: string;
}

/** There is none, or it is another company's. */
const isUnknown = (error: unknown) =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code?.endsWith("/not-found"));

/** Gives the screen its import; one that doesn't exist leads back to the list of all. */
export const importGuard = async ({
  context,
  params: { importId },
}: GuardInput): Promise<ImportRouteContext> => {
  const { data, error } = await context.graphqlClient.query({
    query: ImportDocument,
    variables: { importId },
    errorPolicy: "all",
  });
  if (data?.import) {
    const { status, recap, type } = data.import;
    return { importObject: { status, data: recap, type }, importId };
  }
  if (error && !isUnknown(error)) return { importId };
  throw redirect({ to: "/admin/dashboard/import", replace: true });
};
