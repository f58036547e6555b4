import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";

interface CouponBoxProps {
  /** Stands over the top edge. */
  label: ReactNode;
  children: ReactNode;
  className?: string;
}

/** A dashed box, like a coupon to cut out. */
export const CouponBox = ({ label, children, className }: CouponBoxProps) => (
  <div
    className={cn(
      "relative flex min-h-14 min-w-0 flex-1 basis-52 items-center gap-2 rounded-lg border-2 border-dashed border-primary bg-primary-lightest py-1.5 pr-1.5 pl-4",
      className,
    )}
  >
    <Text
      type="note"
      className="absolute -top-2.5 left-3 max-w-[calc(100%-1.5rem)] truncate rounded-full bg-white px-1.5 text-neutral-dark"
    >
      {label}
    </Text>
    {children}
  </div>
);
