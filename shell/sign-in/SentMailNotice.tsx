import { useTranslation } from "react-i18next";
import { Alert } from "../../ui/feedback/Alert";
import { KitIcon } from "../../ui/icons/KitIcon";
import { takeFocus } from "../../ui/takeFocus";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";
import { maskEmail } from "./maskEmail";

const checks = ["explanationsItem1", "explanationsItem2", "explanationsItem3"];

/** The reset mail is on its way, and what to look at when it doesn't come. */
export const SentMailNotice = ({ email }: { email: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.forgottenPasswordPage.success" });
  return (
    <div ref={takeFocus} tabIndex={-1} className="flex flex-col gap-4 outline-none">
      <KitIcon name="CheckOutline" size={48} className="text-primary-dark" />
      <Text type="heading-2" as="h1">
        {t("title")}
      </Text>
      <Text className="wrap-anywhere">
        <Translation
          i18nKey="auth:auth.forgottenPasswordPage.success.subTitle"
          values={{ email: maskEmail(email) }}
        />
      </Text>
      <Alert>
        {t("explanationsTitle")}
        <ul className="mt-2 flex list-disc flex-col gap-1 pl-5">
          {checks.map((name) => (
            <li key={name}>
              <Translation i18nKey={`auth:auth.forgottenPasswordPage.success.${name}`} />
            </li>
          ))}
        </ul>
      </Alert>
    </div>
  );
};
