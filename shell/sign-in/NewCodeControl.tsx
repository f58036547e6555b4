import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../core/errors/showApiError";
import { RestError, restRequest } from "../../core/rest/rest";
import { useInterval } from "../../core/timing/useInterval";
import { Text } from "../../ui/text/Text";

const ipCodeResendCooldown = 45;

interface NewCodeControlProps {
  email: string;
  password: string;
  onSent: () => void;
  /** The server no longer asks for a code. */
  onSignedIn: () => Promise<void>;
}

/** Signs in again to have another code sent, at most every 45 seconds. */
export const NewCodeControl = ({ email, password, onSent, onSignedIn }: NewCodeControlProps) => {
  const { t } = useTranslation("auth", { keyPrefix: "components.IpTokenPageForm.requestNewCode" });
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [isAsking, setIsAsking] = useState(false);
  useInterval(() => setSecondsLeft(secondsLeft - 1), secondsLeft > 0 ? 1000 : undefined);

  const ask = async () => {
    setIsAsking(true);
    try {
      await restRequest("/v1/authentication/login", {
        method: "POST",
        json: { email: email.trim(), password, type: "email" },
      });
      await onSignedIn();
    } catch (error) {
      if (error instanceof RestError && error.body.code === "auth/ip-confirmation-missing") {
        setSecondsLeft(ipCodeResendCooldown);
        onSent();
      } else showApiError(error);
    } finally {
      setIsAsking(false);
    }
  };

  return (
    <>
      {/* Read out once, not with every second. */}
      <output className="sr-only">
        {secondsLeft > 0 && t("cooldown", { count: ipCodeResendCooldown })}
      </output>
      {secondsLeft > 0 ? (
        <Text aria-hidden type="caption" className="py-1 text-neutral-medium tabular-nums">
          {t("cooldown", { count: secondsLeft })}
        </Text>
      ) : (
        <button
          type="button"
          disabled={isAsking}
          onClick={() => void ask()}
          className="self-start py-1 text-caption font-semibold text-primary-dark underline underline-offset-4 disabled:text-neutral-medium"
        >
          {t("cta")}
        </button>
      )}
    </>
  );
};
