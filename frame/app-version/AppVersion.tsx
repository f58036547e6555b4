import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { env } from "../../core/settings/env";
import { cn } from "../../ui/cn";
import { Text } from "../../ui/text/Text";
import { countTap, noTaps } from "./countTap";
import { DiagnosticsPanel } from "./DiagnosticsPanel";

/** The version that runs; five quick taps show what the support may ask about. */
export const AppVersion = ({ className }: { className?: string }) => {
  const { t } = useTranslation();
  const taps = useRef(noTaps);
  const [isPanelShown, setIsPanelShown] = useState(false);

  const tap = () => {
    const next = countTap(taps.current, Date.now());
    taps.current = next ?? noTaps;
    if (!next) setIsPanelShown(!isPanelShown);
  };
  return (
    <div className={cn("text-center text-neutral-medium", className)}>
      {/* Hidden on purpose from keyboards and screen readers: only the support knows of it. */}
      {/* eslint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-static-element-interactions */}
      <div onClick={tap} className="select-none">
        <Text type="caption">{t("AppVersion.appVersion", { version: env.APP_VERSION })}</Text>
      </div>
      {isPanelShown && <DiagnosticsPanel />}
    </div>
  );
};
