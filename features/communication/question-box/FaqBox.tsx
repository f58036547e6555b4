import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";

interface FaqBoxProps {
  image: string;
  title?: string;
  /** Only wide screens have room for it. */
  hidden?: boolean;
  className?: string;
  children: ReactNode;
}

/** Explains the question box beside what a page is about. */
export const FaqBox = ({ image, title, hidden = false, className, children }: FaqBoxProps) => (
  <aside
    className={cn(
      "flex flex-col items-center gap-4 rounded-xl bg-neutral-lightest p-6 text-center xl:min-h-112 xl:justify-center",
      hidden && "max-xl:hidden",
      className,
    )}
  >
    <img src={image} alt="" className="size-32" />
    {title && <Text type="heading-3">{title}</Text>}
    {children}
  </aside>
);
