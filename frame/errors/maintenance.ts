import { redirect } from "@tanstack/react-router";
import { graphqlErrorsOf, type ApiGraphQLError } from "../../core/errors/graphqlErrors";
import { maintenanceErrorCode } from "../../core/graphql/errorLink";
import type { RouterContext } from "../session/routerContext";
import { MaintenanceDocument } from "./Maintenance.generated";

export interface Maintenance {
  explanation?: string;
  startsAt?: string;
  endsAt?: string;
}

const maintenanceOf = (error: ApiGraphQLError | undefined): Maintenance | undefined =>
  error?.extensions?.code === maintenanceErrorCode
    ? ((error.extensions.data as Maintenance | null | undefined) ?? undefined)
    : undefined;

/** The maintenance that an error tells of, if that is what it is about. */
export const findMaintenance = (error: unknown) => maintenanceOf(graphqlErrorsOf(error)[0]);

/** Asks the API itself, since the cache may still answer; without a maintenance, back to the screens. */
export const loadMaintenance = async ({ context }: { context: RouterContext }) => {
  const { error } = await context.graphqlClient.query({
    query: MaintenanceDocument,
    errorPolicy: "all",
    fetchPolicy: "network-only",
  });
  const errors = graphqlErrorsOf(error);
  const found = errors.find(({ extensions }) => extensions?.code === maintenanceErrorCode);
  if (found) return maintenanceOf(found) ?? {};
  if (error && !errors.length) throw error;
  throw redirect({ to: "/" });
};
