// @vitest-environment happy-dom
import { render, screen } from "@testing-library/react";
import i18next from "i18next";
import { I18nextProvider } from "react-i18next";
import { expect, test } from "vitest";
import user from "../../public/locales/en/user.json";
import { Form } from "../../ui/forms/Form";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { showstopperFormSchema } from "./showstopperFormSchema";
import { UserPreferenceShowstopper } from "./UserPreferenceShowstopper";

const i18n = i18next.createInstance();
await i18n.init({ lng: "en", resources: { en: { user } } });

const Consents = () => {
  const form = useSchemaForm({ validationSchema: showstopperFormSchema(true), defaultValues: {} });
  return (
    <I18nextProvider i18n={i18n}>
      <Form form={form} onValid={() => undefined}>
        <UserPreferenceShowstopper shouldShowCGU>-</UserPreferenceShowstopper>
      </Form>
    </I18nextProvider>
  );
};

test("without a website, one agrees to the terms by name, and no link leads nowhere", () => {
  render(<Consents />);
  expect(screen.getByLabelText("I agree to the Terms of Use and Privacy Policy.")).toBeDefined();
  expect(screen.queryByText(/To know more/)).toBeNull();
  expect(document.querySelector("a")).toBeNull();
});
