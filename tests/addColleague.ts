/*
 * Turns one full name into a first name, last name and email, and adds that person to
 * company-lumen by a GraphQL mutation.
 */
import type { Page } from "playwright-core";
import { ask } from "./ask";

/** Another administrator adds somebody while the page stands open. */
export const addColleague = async (page: Page, name: string) => {
  // The name must be two words parted by one space.
  const [firstName, lastName] = name.split(" ");
  const email = `${name.replace(" ", ".").toLowerCase()}@lumen.example`;
  await ask(
    page,
    `mutation ($create: UserCreateInput!) {
      companyMembershipCreate(companyId: "company-lumen", input: { user: { create: $create } }) {
        companyMembership { id }
      }
    }`,
    { create: { firstName, lastName, email } },
  );
};
