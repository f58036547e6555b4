import type { ComponentProps } from "react";
import { cn } from "../cn";

/** A white panel that holds one thing: an order, an allowance, a group of settings. */
export const Card = ({ className, ...props }: ComponentProps<"div">) => (
  <div
    className={cn("rounded-xl border border-neutral-lighter bg-white p-4 md:p-6", className)}
    {...props}
  />
);
