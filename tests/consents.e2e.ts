import { expect, test } from "vitest";
import { control, origin, visit } from "./browser";

test("a newcomer answers the consent screen once", () =>
  visit("/", async (page) => {
    await control({ reset: true });
    const signIn = await page.request.post(`${origin}/api/v1/authentication/login`, {
      data: { email: "new@demo.example", password: "Demo-2026!" },
    });
    expect(signIn.ok()).toBe(true);
    await page.goto(`${origin}/notifications`);

    const screen = page.getByRole("dialog", { name: "Hello Hugo" });
    const save = screen.getByRole("button", { name: "Save my choices" });
    await save.click();
    await screen.getByText("You must accept the terms of use", { exact: true }).waitFor();

    await screen.getByRole("checkbox", { name: /I agree/ }).check();
    await control({ fail: { operation: "ShowstopperNewsletterMutationPreferences" } });
    await save.click();
    await page.getByRole("alert").getByText("An error has occurred").waitFor();
    await save.click();
    await screen.waitFor({ state: "detached" });

    await page.reload();
    await page.getByText("You have no notifications").waitFor();
    // By then the screen would have come.
    await page.waitForLoadState("networkidle");
    expect(await screen.count()).toBe(0);
  }));
