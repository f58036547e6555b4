import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { NimoAvatar } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

/** What the mascot has to say about a step. */
export const NimoInfoBox = ({ children }: { children: ReactNode }) => (
  <div className="flex max-w-126 items-center">
    <img
      src={NimoAvatar}
      alt={useTranslation().t("SubventionFunnel.mascot")}
      width={56}
      height={56}
      className="relative z-10 size-14 shrink-0 rounded-full bg-white shadow-lg"
    />
    <Text
      type="note"
      as="div"
      className="-ml-7 min-w-0 rounded-2xl bg-neutral-lightest py-3 pr-5 pl-11 whitespace-pre-line text-neutral-dark"
    >
      {children}
    </Text>
  </div>
);
