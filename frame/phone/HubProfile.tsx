/*
 * Centres the picture passed in as children above the person's name. A first or last name that is
 * null or empty shows as three dots.
 */
import type { ReactNode } from "react";
import { Text } from "../../ui/text/Text";

interface HubProfileProps {
  viewer: { firstName: string | null; lastName: string | null };
  /** The person's picture. */
  children: ReactNode;
}

export const HubProfile = ({ viewer, children }: HubProfileProps) => (
  <div className="flex flex-col items-center gap-4 pt-4 text-center">
    {children}
    <Text type="heading-3" as="p" className="max-w-full wrap-anywhere">
      {viewer.firstName || "..."} {viewer.lastName || "..."}
    </Text>
  </div>
);
