/*
 * Fills the tables for a demo: five question categories for one company, and one running survey
 * for each of two. Dates are all counted from the given `now`, so the data looks equally recent
 * whenever it is seeded, and the survey is always under way at that moment.
 */
import { stableId } from "../catalog/stableId";
import type { Database } from "../database";
import { demoCompanyId, otherCompanyId } from "../people/companies";
import type { QuestionCategoryRecord, SurveyRecord } from "./tables";

/**
 * Name and description must be written out, even as null; the rest falls back on the defaults in
 * `seedQuestions`.
 */
type Draft = Pick<QuestionCategoryRecord, "name" | "description"> &
  Partial<Pick<QuestionCategoryRecord, "isActive" | "anonymous" | "targetEmail">>;

/** In the order in which they are shown. */
const categories: Draft[] = [
  {
    name: "Avantages et subventions",
    description: "Vos droits, les justificatifs, les remboursements.",
  },
  {
    name: "Activités et sorties",
    description: "Séjours, spectacles, sport : vos envies et vos retours.",
    anonymous: false,
  },
  {
    name: "Conditions de travail",
    description: "Sécurité, santé, organisation du travail.",
    targetEmail: "sante.securite@lumen.example",
  },
  { name: "Une idée pour le CSE", description: null },
  {
    name: "Arbre de Noël",
    description: "Inscriptions des enfants et choix des cadeaux.",
    anonymous: false,
    isActive: false,
  },
];

const day = 24 * 60 * 60 * 1000;

/** The demo company has a question box and asks its people something; its neighbour asks too. */
export const seedQuestions = (db: Database, now: Date): void => {
  // Negative days lie in the past: `from(-4)` is four days before `now`.
  const from = (days: number) => new Date(now.getTime() + days * day).toISOString();

  // Lists show the newest first, so each later draft is made a day older: the first is 300 days
  // old, the fifth 304. The draft is spread last to override the defaults, which is how the last
  // one ends up closed.
  for (const [place, draft] of categories.entries())
    db.questionCategories.insert({
      __typename: "QuestionCategory",
      id: stableId(`question category ${draft.name}`),
      companyId: demoCompanyId,
      isActive: true,
      anonymous: true,
      targetEmail: null,
      createdAt: from(-300 - place),
      ...draft,
    });

  // Seeded on 10 March, a survey runs from 6 March until 27 March.
  const ask = (
    companyId: string,
    form: Pick<SurveyRecord, "provider" | "providerId" | "hiddenFieldsPayload">,
  ) =>
    db.surveys.insert({
      __typename: "Survey",
      id: stableId(`survey ${companyId}`),
      companyId,
      startsAt: from(-4),
      endsAt: from(17),
      ...form,
    });
  ask(demoCompanyId, {
    provider: "TALLY",
    providerId: "vos-envies-de-sorties",
    hiddenFieldsPayload: { company: "lumen" },
  });
  // Has no hidden fields, so both forms of `hiddenFieldsPayload` occur in the data.
  ask(otherCompanyId, {
    provider: "GOOGLE_FORM",
    providerId: "la-cantine",
    hiddenFieldsPayload: null,
  });
};
