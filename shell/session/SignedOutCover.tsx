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
      {/* The first takes the focus, and with it the key that is being pressed. */}
      <div className="mt-4 flex flex-row-reverse flex-wrap justify-center gap-4">
        <ButtonAnchor href="/auth/login" target="_blank" rel="noopener">
          {t("signIn")}
        </ButtonAnchor>
        <Button
          variant="stroke"
          color="neutral"
          onClick={() => leaveForGood("/auth/login", { atOnce: true })}
        >
          {t("discard")}
        </Button>
      </div>
    </PageCover>
  );
};
