import { useNavigate } from "@tanstack/react-router";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../ui/controls/Button";
import { SubmitButton } from "../../ui/forms/SubmitButton";

export const RegisterButtons = () => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.registerPage.form" });
  const { isSubmitting } = useFormState();
  const navigate = useNavigate();
  return (
    <div className="flex flex-col gap-3">
      <SubmitButton fluid>{t("submit")}</SubmitButton>
      <Button
        color="neutral"
        fluid
        iconLeft="ArrowLeftOutline"
        loading={isSubmitting}
        onClick={() => void navigate({ to: "/auth/login" })}
      >
        {t("back")}
      </Button>
    </div>
  );
};
