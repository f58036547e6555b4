import { expect } from "vitest";
import { origin } from "./browser";
import { signedInAs } from "./signedInAs";

/**
 * Sets the language of a demo account, French at first. The shop window takes it over, whatever the
 * browser asks for; journeys that pass it and read English need this.
 */
export const chooseEnglish = async (account: string) => {
  const { storageState } = await signedInAs(account);
  const [{ name, value }] = Object(storageState).cookies;
  const ask = async (query: string, variables = {}) => {
    const answer = await fetch(`${origin}/api/graphql`, {
      method: "POST",
      headers: { "Content-Type": "application/json", Cookie: `${name}=${value}` },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = await answer.json();
    expect(errors).toBeUndefined();
    return data;
  };
  const { viewer } = await ask("{ viewer { id } }");
  await ask(
    `mutation ($id: ID!) {
      userPreferencesUpdate(userId: $id, input: { language: "en" }) { user { id } }
    }`,
    viewer,
  );
};
