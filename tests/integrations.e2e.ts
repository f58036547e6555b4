import { beforeEach, test } from "vitest";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("HR software: refused, connected, synchronised, disconnected", async () =>
  visit(
    "/admin/company/integrations",
    async (page) => {
      await page.getByText("3 days ago").waitFor();
      await expectAccessible(page);
      await page.getByRole("link", { name: /LUCCA SIRH/ }).click();
      await page.getByRole("button", { name: "Connect to Lucca" }).click();
      const dialog = page.getByRole("dialog");
      const key = dialog.getByRole("textbox", { name: "API Key" });
      await dialog.getByRole("textbox", { name: "Domain" }).fill("demo.software.net");
      await key.fill("00000000-0000-0000-0000-000000000000");
      await dialog.getByRole("button", { name: "Submit" }).click();
      await dialog.getByText("Invalid api key or domain").nth(1).waitFor();
      await expectAccessible(page);
      await key.fill("1b4e28ba-2fa1-11d2-883f-0016d3cca427");
      await dialog.getByRole("button", { name: "Submit" }).click();

      await page.getByText("No synchronisation has been made.").waitFor();
      const synchronise = page.getByRole("button", { name: "Synchronise manually" });
      // The connection fails once, which is said; the next press does it.
      const operation = "UserIntegrationConnectorSynchronisationTrigger";
      await control({ fail: { operation, network: true, times: 1 } });
      await synchronise.click();
      await page.getByText("An unexpected error occurred").waitFor();
      await synchronise.click();
      await page.getByText("users processed").waitFor();
      await expectAccessible(page);

      await page.getByRole("link", { name: "Details of the sync." }).click();
      await page.getByRole("button", { name: "Status (0)" }).click();
      await page.getByRole("checkbox", { name: "Created" }).check();
      await page.getByText("camille.richard@lumen.example").waitFor();
      await expectAccessible(page);
      await page.reload();
      await page.getByRole("button", { name: "Status (1)" }).waitFor();
      await page.getByText("camille.richard@lumen.example").waitFor();

      await page.getByRole("link", { name: "Back to Lucca integration" }).click();
      await page.getByRole("button", { name: "API Key" }).click();
      await dialog.getByRole("button", { name: "Submit" }).click();
      await dialog.getByText("API key required").waitFor();
      await dialog.getByRole("button", { name: "Cancel" }).click();
      await page.getByRole("button", { name: "Disconnect" }).click();
      const question = page.getByRole("alertdialog");
      await expectAccessible(page);
      await question.getByRole("button", { name: "Disconnect" }).click();
      await page.waitForURL("**/admin/company/integrations");
      await page.getByRole("link", { name: /LUCCA SIRH/ }).waitFor();
    },
    await signedInAs("admin"),
  ));

test("the history keeps its page and tells which synchronisation was refused", async () =>
  visit(
    "/admin/integrations/connector-lumen-sales?page=3",
    async (page) => {
      await page.getByText("40 users processed").waitFor();
      await page.getByRole("button", { name: "25", exact: true }).click();
      await page.getByText("Incorrect credentials.").waitFor();
      const refused = page.getByRole("listitem").filter({ hasText: "Incorrect credentials." });
      await refused.getByRole("link", { name: "Details of the sync." }).click();
      await page.getByText("Synchronisation failed, please try again later").waitFor();
      await page.goBack();
      await refused.waitFor();
    },
    await signedInAs("admin"),
  ));
