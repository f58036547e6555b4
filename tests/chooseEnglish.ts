import { askingAs } from "./ask";

/** Chooses English for a demo account; none has chosen a language at first. */
export const chooseEnglish = async (account: string) => {
  const { ask } = await askingAs(account);
  const { viewer } = await ask<{ viewer: { id: string } }>("{ viewer { id } }");
  await ask(
    `mutation ($id: ID!) {
      userPreferencesUpdate(userId: $id, input: { language: "en" }) { user { id } }
    }`,
    viewer,
  );
};
