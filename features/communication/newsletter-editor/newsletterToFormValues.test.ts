// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { isSame } from "../../../core/values/isSame";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { newsletterConsentFilters, type ConsentEnforcement } from "./newsletterConsentFilters";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import { newsletterTerms } from "./newsletterTerms";
import { newsletterToFormValues } from "./newsletterToFormValues";
import { toNewsletterInput } from "./toNewsletterInput";

const written = newsletterToFormValues(undefined, newsletterConsentFilters(false), []);

const cases: [ConsentEnforcement, includesNotActivated: boolean, CohortUserValue][] = [
  ["consentedUsers", false, { mode: "ALL" }],
  ["allUsers", true, { mode: "ALL" }],
  ["allUsers", false, { mode: "SELECT", userIds: ["a"], isExclusionMode: false }],
  ["consentedUsers", true, { mode: "FILTER", filters: { worksite: ["Brest"] } }],
  ["allUsers", true, { mode: "FILTER", filters: { status: ["INVITED"] } }],
];

test.each(cases)("%s (%s) comes back from the server as it was chosen: %o", (...chosen) => {
  const [consentEnforcement, includesNotActivated, audience] = chosen;
  const filters = newsletterConsentFilters(includesNotActivated);
  const cohort = { ...audience, additionalFilters: filters[consentEnforcement] };
  const shown = { ...written, subject: "Hello", cohort, consentEnforcement };
  const { usersArgsFilter, selectionMode, ...input } = toNewsletterInput(shown, (html) => html);
  expect(input).not.toHaveProperty("replyToEmail");
  const stored: NewsletterFormFragment = {
    __typename: "Newsletter",
    id: "1",
    sentAt: null,
    senderName: "",
    replyToEmail: null,
    subject: "Hello",
    headlineDelta: null,
    headlineHTML: "",
    cohort: {
      __typename: "CohortUser",
      id: "2",
      query: JSON.parse(JSON.stringify(usersArgsFilter)),
      metadata: { __typename: "CohortMetadata", selectionMode: selectionMode ?? null },
    },
    newsletterContentPagination: {
      __typename: "NewsletterContentPagination",
      // It has been deleted since: the mail is the same without it.
      nodes: [{ __typename: "NewsletterContent", id: "3", target: null, targetType: "ARTICLE" }],
    },
  };
  const values = newsletterToFormValues(stored, filters, []);
  expect(isSame(newsletterTerms(shown), newsletterTerms(values))).toBe(true);
  expect(values.consentEnforcement).toBe(consentEnforcement);
  expect(values.cohort).toMatchObject(cohort);
  // A condition of the consent never turns into a criterion of the audience.
  expect(values.cohort.filters?.status).toEqual(audience.filters?.status);
});
