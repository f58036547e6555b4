import { useTranslation } from "react-i18next";
import { leaveForGood } from "../../core/links/leaveForGood";
import { Button } from "../../ui/controls/Button";
import { ButtonAnchor } from "../../ui/controls/ButtonLink";
import { Text } from "../../ui/text/Text";
import { PageCover } from "./PageCover";

/** Hides a page whose person has signed out in another tab. */
export const SignedOutCover = () => {
  const { t } = useTranslation("common", { keyPrefix: "session.cover" });
  return (
    <PageCover aria-labelledby="signed-out">
      <Text type="heading-1" as="h1" id="signed-out">
        {t("title")}
      </Text>
      <Text className="max-w-lg text-balance text-neutral-dark">{t("text")}</Text>
      <div className="mt-4 flex flex-wrap justify-center gap-4">
        <Button
          variant="stroke"
          color="neutral"
          onClick={() => leaveForGood("/auth/login", { atOnce: true })}
        >
          {t("discard")}
        </Button>
        <ButtonAnchor href="/auth/login" target="_blank" rel="noopener">
          {t("signIn")}
        </ButtonAnchor>
      </div>
    </PageCover>
  );
};
