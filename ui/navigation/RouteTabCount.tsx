/*
 * Shows a count as a filled pill or, by default, as text in brackets: 3 is drawn as 3 in the chip
 * and as (3) without it.
 */
import type { ReactNode } from "react";
import { Text } from "../text/Text";

interface RouteTabCountProps {
  variant?: "default" | "chip";
  children: ReactNode;
}

/** The count after a tab's label. */
export const RouteTabCount = ({ variant = "default", children }: RouteTabCountProps) =>
  variant === "chip" ? (
    <span className="inline-flex h-5 min-w-5 items-center justify-center rounded-full bg-error px-1 text-note leading-none font-semibold text-white">
      {children}
    </span>
  ) : (
    <Text as="span" type="subtitle" semibold>
      ({children})
    </Text>
  );
