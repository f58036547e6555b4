import { beforeEach, test } from "vitest";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("HR software: refused, connected, synchronised in spite of a lost answer, disconnected", async () =>
  visit(
    "/admin/company/integrations",
    async (page) => {
      await page.getByText("3 days ago").waitFor();
      await expectAccessible(page);
      await page.getByRole("link", { name: /LUCCA SIRH/ }).click();
      await page.getByRole("button", { name: "Connect to Lucca" }).click();
      const dialog = page.getByRole("dialog");
      const key = dialog.getByRole("textbox", { name: "API Key" });
      await dialog.getByRole("textbox", { name: "Domaine" }).fill("demo.software.net");
      await key.fill("00000000-0000-0000-0000-000000000000");
      await dialog.getByRole("button", { name: "Submit" }).click();
      await dialog.getByText("Invalid api key or domain").nth(1).waitFor();
      await expectAccessible(page);
      await key.fill("1b4e28ba-2fa1-11d2-883f-0016d3cca427");
      await dialog.getByRole("button", { name: "Submit" }).click();

      await page.getByText("No synchronisation has been made.").waitFor();
      const synchronise = page.getByRole("button", { name: "Synchronise manually" });
      await synchronise.click();
      await page.getByText("Waiting for synchronisation").waitFor();
      await control({
        fail: { operation: "IntegrationsConnectorView", network: true, times: 1 },
      });
      await page.getByText("treatments carried out").waitFor();
      await page.locator("button:enabled", { hasText: "Synchronise manually" }).waitFor();
      await expectAccessible(page);

      await page.getByRole("link", { name: "Details of the sync." }).click();
      await page.getByRole("button", { name: "Status (0)" }).click();
      await page.getByRole("checkbox", { name: "Created" }).check();
      await page.getByRole("cell", { name: "camille.richard@lumen.example" }).waitFor();
      await expectAccessible(page);
      await page.reload();
      await page.getByRole("button", { name: "Status (1)" }).waitFor();
      await page.getByRole("cell", { name: "camille.richard@lumen.example" }).waitFor();

      await page.getByRole("link", { name: "Back to Lucca integration" }).click();
      await page.getByRole("button", { name: "API Key" }).click();
      await dialog.getByRole("button", { name: "Submit" }).click();
      await dialog.getByText("api key required").waitFor();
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

test("the history keeps its page and tells why a synchronisation broke off", async () =>
  visit(
    "/admin/integrations/connector-lumen-sales?page=3",
    async (page) => {
      await page.getByText("40 treatments carried out").waitFor();
      await page.getByRole("button", { name: "25", exact: true }).click();
      await page.getByText("Incorrect credentials.").waitFor();
      await page.getByRole("button", { name: "Synchronise manually" }).click();
      await page.getByText("Synchronisation in progress").waitFor();
      const reason = "user-integration/provider-disabled";
      await control({ decide: { id: "connector-lumen-sales", accept: false, reason } });
      await page.getByText("provider SALESFORCE_QMX is disabled.").waitFor();
      await page.getByRole("link", { name: "Details of the sync." }).first().click();
      await page.getByText("provider Salesforce QMX is disabled").waitFor();
    },
    await signedInAs("admin"),
  ));
