/*
 * Lays out the greeting's two text fields with the viewer's first name between them. The fields
 * are tied to the surrounding form by name alone, so it must be rendered inside that form and the
 * names must match those of customizationSchema. The first name is only shown and is not part of
 * what is saved.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { TextField } from "../../../ui/forms/TextField";
import { Text } from "../../../ui/text/Text";
import type { WelcomeCustomizationUserFragment } from "./CompanyLookCustomisation.generated";
import { longestAppend, longestPrepend } from "./customizationSchema";
import { LookPanel } from "./LookPanel";

/** The two parts of the home page's greeting, around the person's name. */
export const WelcomeCustomization = ({ viewer }: { viewer: WelcomeCustomizationUserFragment }) => {
  const { t } = useTranslation("translation", { keyPrefix: "welcomeCustomization" });
  // The order on screen is that of the greeting: with "Hello" and "nice to see you", Ada reads
  // "Hello", "Ada," and then "nice to see you". A long first name is cut off rather than squeezing
  // the field.
  return (
    <LookPanel title={t("title")}>
      <div className="flex max-w-xl flex-col gap-4">
        <div className="flex items-start gap-4">
          <FormField name="welcomeMessagePrepend">
            <TextField
              aria-label={t("greetingsMessage")}
              placeholder={t("greetingsMessage")}
              characterLimit={longestPrepend}
              autoComplete="off"
            />
          </FormField>
          <Text bold className="max-w-1/2 shrink-0 truncate py-2.5">{`${viewer.firstName},`}</Text>
        </div>
        <FormField name="welcomeMessageAppend">
          <TextField
            aria-label={t("welcomeMessage")}
            placeholder={t("welcomeMessage")}
            characterLimit={longestAppend}
            autoComplete="off"
          />
        </FormField>
      </div>
    </LookPanel>
  );
};
