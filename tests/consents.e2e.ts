/*
 * Takes a new account through the consent dialog in one journey: refused without the terms,
 * failed, then saved although the answer is lost. A reload at the end shows that the choice was
 * kept.
 */
import { expect, test } from "vitest";
import { loseAnswer } from "./answers";
import { control, visit } from "./browser";
import { signedInAs } from "./signedInAs";

test("a newcomer answers the consent screen once", async () =>
  visit(
    "/notifications",
    async (page) => {
      const screen = page.getByRole("dialog", { name: "Hello Hugo" });
      const save = screen.getByRole("button", { name: "Save my choices" });
      await save.click();
      await screen.getByText("You must accept the terms of use", { exact: true }).waitFor();

      await screen.getByRole("checkbox", { name: /I agree/ }).check();
      await control({ fail: { operation: "ShowstopperNewsletterMutationPreferences" } });
      await save.click();
      const failure = page.getByRole("alert").getByText("An error has occurred");
      await failure.waitFor();
      // Here the save is meant to go through without the page hearing of it. The dialog must close
      // all the same and leave no failure notice behind.
      await loseAnswer(page, "ShowstopperNewsletterMutationPreferences");
      await save.click();
      await screen.waitFor({ state: "detached" });
      expect(await failure.count()).toBe(0);

      await page.reload();
      await page.getByText("You have no notifications").waitFor();
      // By then the screen would have come.
      await page.waitForLoadState("networkidle");
      // Absence can't be waited for, so it is checked once, when the network has gone quiet.
      expect(await screen.count()).toBe(0);
    },
    await signedInAs("new"),
  ));
