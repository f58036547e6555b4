import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

interface LegalNoticeProps {
  legalNotice: string;
  /** Where its texts stand. */
  texts: "CartAllSubventionsPanel.legal" | "cart.cartModal.legal";
}

/** Two lines of an allowance's legal notice, and the rest on request. */
export const LegalNotice = ({ legalNotice, texts }: LegalNoticeProps) => {
  const { t } = useTranslation();
  const [showsAll, setShowsAll] = useState(false);
  const [isCut, setIsCut] = useState(false);
  const text = useRef<HTMLParagraphElement>(null);

  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      const { scrollHeight = 0, clientHeight = 0 } = entry?.target ?? {};
      if (scrollHeight > clientHeight + 1) setIsCut(true);
    });
    observer.observe(text.current!);
    return () => observer.disconnect();
  }, []);

  return (
    <div className="text-caption text-neutral-dark">
      <Text ref={text} type="caption" className={cn("wrap-anywhere", !showsAll && "line-clamp-2")}>
        <Translation
          i18nKey={`${texts}.notice`}
          values={{ legalNotice }}
          components={{ 0: <span className="font-semibold" />, 1: <span /> }}
        />
      </Text>
      {isCut && (
        <button
          type="button"
          aria-expanded={showsAll}
          className="min-h-6 font-semibold text-primary-dark underline underline-offset-2"
          onClick={() => setShowsAll(!showsAll)}
        >
          {t(`${texts}.${showsAll ? "seeLess" : "seeAll"}`)}
        </button>
      )}
    </div>
  );
};
