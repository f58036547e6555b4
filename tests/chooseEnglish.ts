import { expect } from "vitest";
import { origin } from "./browser";
import { signedInAs } from "./signedInAs";

/** Chooses English for a demo account; none has chosen a language at first. */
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
