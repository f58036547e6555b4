/*
 * Shows a failed single sign-on as a page of its own: fixed translated texts, the particular cause
 * in an alert, and a link to the company code page for a new start.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { Alert } from "../../ui/feedback/Alert";
import { NimoQuestionImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";
import { describeAuthError } from "./describeAuthError";

/**
 * Anything can be thrown, so the type is unknown and describeAuthError makes a string of it. For a
 * RestError that is indented JSON, whose line breaks the pre-wrap class keeps.
 */
export const SsoError = ({ error }: { error: unknown }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.ssoError" });
  return (
    <main className="m-auto flex w-full max-w-md flex-col items-center gap-4 p-6 text-center">
      <title>{`${t("title")} · Plenvo`}</title>
      <img src={NimoQuestionImage} alt="Nimo Question" width={196} height={196} />
      <Text type="heading-1">{t("title")}</Text>
      <Text>{t("text")}</Text>
      <Alert color="danger" className="w-full text-left">
        <span className="whitespace-pre-wrap">{describeAuthError(error)}</span>
      </Alert>
      <ButtonLink to="/auth/login/company-code" iconLeft="ArrowLeftOutline">
        {t("cta")}
      </ButtonLink>
    </main>
  );
};
