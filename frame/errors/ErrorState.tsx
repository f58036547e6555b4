/*
 * Renders the screen for an unexpected error and has it reported. An identifier made here goes
 * with the report; the person sees the API's correlationId if the error carries one, else that
 * identifier.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { loadPage } from "../../core/links/loadPage";
import { supportChat } from "../../core/services/supportChat";
import { links } from "../../core/settings/links";
import { Button } from "../../ui/controls/Button";
import { Alert } from "../../ui/feedback/Alert";
import { NimoQuestionImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";
import { SupportWords } from "../support/SupportWords";
import { useErrorReporting } from "./useErrorReporting";

/**
 * Eight random bytes become 16 hex digits. The padding keeps the length fixed: 10 gives "0a", not
 * "a".
 */
const randomId = () =>
  [...crypto.getRandomValues(new Uint8Array(8))]
    .map((byte) => byte.toString(16).padStart(2, "0"))
    .join("");

/**
 * Without a chat or an address, SupportWords would have nowhere to lead, so the whole sentence is
 * left out.
 */
const canContactSupport = supportChat.isAvailable || Boolean(links.APP_SUPPORT_EMAIL);

/** Says that something broke, with the number by which the support finds it. */
export const ErrorState = ({ error }: { error: unknown }) => {
  const { t } = useTranslation("core");
  // Kept in state so that a rerender doesn't change the number on screen or, as a dependency of
  // the reporting effect, send another report.
  const [errorId] = useState(randomId);
  const { correlationId = errorId } = useErrorReporting(error, errorId);
  return (
    <div className="m-auto flex max-w-lg flex-col items-center gap-4 px-6 py-12 text-center">
      <img src={NimoQuestionImage} alt="Nimo Question" className="h-30" />
      <Text type="heading-1" as="h1" className="mt-2">
        {t("components.AppError.title")}
      </Text>
      <Button variant="ghost" onClick={() => loadPage("/")}>
        {t("components.AppError.subtitle")}
      </Button>
      {canContactSupport && (
        <Text className="text-neutral-dark">
          {t("components.AppError.text")}{" "}
          <SupportWords closesChat>{t("components.AppError.link")}</SupportWords>
        </Text>
      )}
      <Alert color="danger" role="alert">
        {t("components.AppError.errorCode", { correlationId })}
      </Alert>
    </div>
  );
};
