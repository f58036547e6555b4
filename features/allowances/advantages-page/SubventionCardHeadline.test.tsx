// @vitest-environment happy-dom
import { cleanup, render } from "@testing-library/react";
import i18next from "i18next";
import { initReactI18next } from "react-i18next";
import { afterEach, beforeAll, expect, test } from "vitest";
import { registerFormatters } from "../../../core/i18n/formatters";
import subvention from "../../../public/locales/fr/subvention.json";
import { SubventionCardHeadline } from "./SubventionCardHeadline";
import type { SubventionCard } from "./subventionCard";
import type { SubventionCardDisplay } from "./useUserSubventionCardDisplay";

beforeAll(async () => {
  await i18next
    .use(initReactI18next)
    .init({ lng: "fr", interpolation: { escapeValue: false }, resources: { fr: { subvention } } });
  registerFormatters();
});
afterEach(cleanup);

test.each([
  ["FUND", 0, "0,00\u00a0€ restant"],
  ["FUND", 150, "1,50\u00a0€ restant"],
  ["DISCOUNT_PERCENTAGE", 199, "1,99\u00a0€ restant"],
  ["DISCOUNT_PERCENTAGE", 200, "2,00\u00a0€ restants"],
])("French counts euros, not cents: of a %s %i cents are left", (type, amountRemaining, text) => {
  const { container } = render(
    <SubventionCardHeadline
      subvention={{ type } as SubventionCard}
      display={{ amountRemaining } as SubventionCardDisplay}
      isShort={false}
    />,
  );
  expect(container.textContent).toBe(text);
});
