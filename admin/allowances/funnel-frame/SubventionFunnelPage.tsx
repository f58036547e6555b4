/*
 * Loads the allowance that the id names, if there is one, and starts the funnel with it. Without
 * an id the query is skipped and the funnel begins with its initial state. With one, the funnel
 * mounts only after the allowance has arrived, so the provider can take it as its starting state.
 * An allowance that is neither draft nor confirmed leads to its detail page instead.
 */
import { Navigate } from "@tanstack/react-router";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SubventionDetailNotFound } from "../allowance-detail-frame/SubventionDetailNotFound";
import { useSubventionFunnelQuery } from "../allowance-record/AllowanceRecord.generated";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";
import { SubventionFunnelType } from "../funnel-state/subventionFunnel";
import { initialFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { SubventionFunnelStateProvider } from "../funnel-state/SubventionFunnelStateProvider";
import { SubventionFunnel, type SubventionFunnelProps } from "./SubventionFunnel";

/** Makes an allowance, or goes on with one that nobody has been given yet. */
export const SubventionFunnelPage = (props: SubventionFunnelProps) => {
  const { subventionId, step } = props;
  // What another administrator saved meanwhile must not be overwritten by what is remembered here.
  const { data, error, refetch } = useSubventionFunnelQuery({
    variables: { subventionId: subventionId ?? "" },
    skip: !subventionId,
    fetchPolicy: "no-cache",
  });
  const subvention = data?.subvention ?? undefined;

  if (subventionId && !subvention) {
    const isGone = graphqlErrorsOf(error).some(
      ({ extensions }) => extensions?.code === "subvention/not-found",
    );
    // An answer with no allowance in it and the error code for not found mean the same here. Other
    // errors offer another try, and neither data nor error means that it is still loading.
    if (data || isGone) return <SubventionDetailNotFound />;
    return error ? <QueryError as="h1" onRetry={refetch} /> : <PageLoader />;
  }
  // Replacing the entry keeps the back button from returning here and being sent on again;
  // ignoreBlocker lets the redirect pass navigation blockers.
  if (subvention && !isSubventionDraftOrConfirmed(subvention.state))
    return (
      <Navigate
        to="/admin/subventions/detail/$subventionId"
        params={{ subventionId: subvention.id }}
        replace
        ignoreBlocker
      />
    );
  return (
    <SubventionFunnelStateProvider
      subventionId={subventionId}
      step={step}
      initialState={
        subvention
          ? {
              ...initialFunnelState,
              subvention,
              funnelType: subvention.isCustom
                ? SubventionFunnelType.CUSTOM
                : SubventionFunnelType.TEMPLATE,
            }
          : initialFunnelState
      }
    >
      <SubventionFunnel {...props} />
    </SubventionFunnelStateProvider>
  );
};
