import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { links } from "../../../core/settings/links";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import type { ProofFileKind } from "../../targeting/audience/proofFileKind";
import { usersFilterToCohort } from "../../targeting/audience/usersFilterToCohort";
import { consentOf, type newsletterConsentFilters } from "./newsletterConsentFilters";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import type { NewsletterFormValues } from "./newsletterFormSchema";

/** The consent's own condition on the status comes back as a criterion that nobody has chosen. */
const withoutConsentStatus = (
  cohort: CohortUserValue,
  { status }: UsersArgsFilter,
): CohortUserValue => {
  const own = status?.in ?? (status?.is ? [status.is] : []);
  const chosen = cohort.filters?.status ?? [];
  const isOwn = chosen.length === own.length && own.every((one) => chosen.includes(one));
  return isOwn ? { ...cohort, filters: { ...cohort.filters, status: undefined } } : cohort;
};

/** A newsletter as its form holds it; without one, what a new one begins with. */
export const newsletterToFormValues = (
  newsletter: NewsletterFormFragment | undefined,
  consentFilters: ReturnType<typeof newsletterConsentFilters>,
  proofFileKinds: readonly ProofFileKind[],
): NewsletterFormValues => {
  const stored = newsletter?.cohort;
  const consentEnforcement = consentOf(stored?.query);
  const additionalFilters = consentFilters[consentEnforcement];
  const cohort: CohortUserValue = stored
    ? usersFilterToCohort(
        stored.query,
        stored.metadata?.selectionMode ?? "ALL",
        proofFileKinds,
        additionalFilters,
      )
    : { mode: "ALL" };
  return {
    senderName: newsletter?.senderName ?? "",
    senderEmail: links.APP_NEWSLETTER_SENDER_EMAIL ?? "",
    replyToEmail: newsletter?.replyToEmail ?? "",
    consentEnforcement,
    subject: newsletter?.subject ?? "",
    headlineHTML: newsletter?.headlineHTML ?? "",
    cohort: { ...withoutConsentStatus(cohort, additionalFilters), additionalFilters },
    contents: (newsletter?.newsletterContentPagination.nodes ?? []).map(
      ({ target, targetType }) => ({
        contentType: targetType,
        // One that was deleted since keeps its place, and can be removed.
        contentId: target?.id ?? "",
      }),
    ),
  };
};
