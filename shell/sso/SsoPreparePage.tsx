/*
 * Checks the provider's address from a link, prepares the visit shortly after the page appears and
 * then leaves for it. Once the address is ready, a button takes the place of the loader, for going
 * on by hand.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { loadPage } from "../../core/links/loadPage";
import { useTimeout } from "../../core/timing/useTimeout";
import { Button } from "../../ui/controls/Button";
import { ConnectionCard } from "./ConnectionCard";
import { trustedProviderUrl } from "./trustedProviderUrl";
import { prepareProviderVisit } from "./visitProvider";

const leave = (address: string) => {
  try {
    loadPage(address);
  } catch {
    console.error("Failed to redirect to SSO provider");
  }
};

/** Links from outside begin a single sign-on here: the secret must be made in this very tab. */
export const SsoPreparePage = ({ url }: { url: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "auth.ssoPreparePage" });
  // A refused address throws while rendering, so the timer never starts and no secret is stored.
  const providerUrl = trustedProviderUrl(url);
  const [address, setAddress] = useState<string>();
  const [failure, setFailure] = useState<unknown>();

  useTimeout(() => {
    prepareProviderVisit(providerUrl).then((prepared) => {
      // Kept before leaving, so that the button is there even if loadPage throws. Only a failed
      // preparation reaches setFailure; leave catches its own errors.
      setAddress(prepared);
      leave(prepared);
    }, setFailure);
  }, 100);

  if (failure) throw failure;
  return (
    <ConnectionCard title={t("title")}>
      {address && (
        <Button
          variant="ghost"
          color="neutral"
          fluid
          iconRight="ArrowRightOutline"
          onClick={() => leave(address)}
        >
          {t("cta")}
        </Button>
      )}
    </ConnectionCard>
  );
};
