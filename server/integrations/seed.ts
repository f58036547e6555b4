/*
 * Gives the demo company a Salesforce connector with 23 weeks of history. The connector comes
 * first, then a profile for up to forty users, then the synchronisations that refer to both. Users
 * must be seeded before this runs. All dates are counted from the given time, so the history looks
 * equally recent whenever it is made.
 */
import type { Database } from "../database";
import { demoCompanyId } from "../people/companies";
import type { HandledProfile } from "./records";

const day = 24 * 60 * 60 * 1000;
const weeks = 23;
/** How long ago the next one would have been, were it weekly to the day. */
const sinceLast = 3;

/** The demo company's sales people have come from another system for some months. */
export const seedIntegrations = (db: Database, now: Date): void => {
  // Minutes count forward from that day, and negative days lie in the future: ago(-4) is four days
  // from now.
  const ago = (days: number, minutes = 0) =>
    new Date(now.getTime() - days * day + minutes * 60_000).toISOString();
  // The next date is ago(3 - 7), four days ahead and a week after the newest synchronisation. As
  // it isn't due yet, looking at the connector starts nothing.
  const connector = db.connectors.insert({
    __typename: "UserIntegrationConnector",
    id: "connector-lumen-sales",
    companyId: demoCompanyId,
    providerName: "SALESFORCE_QMX",
    credentials: {
      __typename: "UserIntegrationSalesforceQmxCredentials",
      id: "credentials-lumen-sales",
      rootUrl: "https://lumen.salesforce.example",
      clientId: "plenvo",
      login: "integration@lumen.example",
    },
    createdAt: ago(weeks * 7),
    updatedAt: ago(weeks * 7),
    synchronisationFrequency: "WEEKLY",
    nextSynchronisationDate: ago(sinceLast - 7),
  });
  // These profiles are only ever associated or updated in this history, never created, so the next
  // real run finds nobody to let go.
  const profiles = db.users
    .where(({ companyId }) => companyId === demoCompanyId)
    .slice(40, 80)
    .map(({ id, email }) =>
      db.connectorProfiles.insert({
        __typename: "UserIntegrationProfileUser",
        id: `profile-${id}`,
        companyId: demoCompanyId,
        connectorId: connector.id,
        providerEmail: email,
        linkedUserId: id,
      }),
    );

  // Goes from the oldest, 22 * 7 + 3 = 157 days ago, to the newest, 3 days ago. The order matters:
  // readers reverse the insertion order to show the newest first.
  for (let week = weeks - 1; week >= 0; week -= 1) {
    const createdAt = ago(week * 7 + sinceLast);
    const isFirst = week === weeks - 1;
    const isRefused = week === 9;
    // Start and length vary by week: week 21 starts at 63 % 30 = 3 and takes one profile, while
    // week 20 takes none. A start is at most 27 and a length at most 4, which stays within forty
    // profiles.
    const from = (week * 3) % 30;
    const handled = (isFirst ? profiles : profiles.slice(from, from + (week % 5))).map(
      ({ id }): HandledProfile => ({ profileId: id, action: isFirst ? "ASSOCIATED" : "UPDATED" }),
    );
    // The refused week keeps an empty handled list, as a failed run changes nobody.
    db.synchronisations.insert({
      __typename: "UserIntegrationSynchronisation",
      id: `synchronisation-${week}`,
      companyId: demoCompanyId,
      connectorId: connector.id,
      status: isRefused ? "FAILED" : "COMPLETED",
      failureCode: isRefused ? "user-integration/connector-bad-credentials" : null,
      createdAt,
      startedAt: createdAt,
      endedAt: ago(week * 7 + sinceLast, 2),
      handled: isRefused ? [] : handled,
    });
  }
};
