import { useEffect, useRef } from "react";
import { createPortal } from "react-dom";
import { useTranslation } from "react-i18next";
import { leaveForGood } from "../../core/links/leaveForGood";
import { FullPage } from "../../frame/errors/FullPage";
import { Button } from "../../ui/controls/Button";
import { ButtonAnchor } from "../../ui/controls/ButtonLink";
import { Text } from "../../ui/text/Text";

/** Hides a page whose person has signed out in another tab, without losing what they wrote in it. */
export const SignedOutCover = () => {
  const { t } = useTranslation("common", { keyPrefix: "session.cover" });
  const dialog = useRef<HTMLDialogElement>(null);
  // The browser's own layer: whatever floats over the page lies below it, out of reach.
  const open = () => dialog.current?.showModal();
  useEffect(open, []);

  // An open dialog hides the application itself from screen readers.
  return createPortal(
    <dialog
      ref={dialog}
      aria-labelledby="signed-out"
      className="size-full max-h-none max-w-none text-inherit"
      closedby="none"
      // Older browsers close it with Escape all the same.
      onClose={open}
    >
      <FullPage className="gap-4">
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
      </FullPage>
    </dialog>,
    document.body,
  );
};
