import { Avatar } from "@base-ui/react/avatar";
import type { ComponentProps } from "react";
import { cn } from "../cn";

type PartProps<Part extends "span" | "img"> = Omit<ComponentProps<Part>, "style">;

/** Holds an AvatarImage and an AvatarFallback: the fallback shows until, or unless, the picture does. */
export const AvatarFrame = ({ className, ...props }: PartProps<"span">) => (
  <Avatar.Root
    className={cn("relative flex size-10 shrink-0 overflow-hidden rounded-full", className)}
    {...props}
  />
);

/**
 * Pictures that aren't square are cropped, not squeezed.
 */
export const AvatarImage = ({ className, ...props }: PartProps<"img">) => (
  <Avatar.Image className={cn("aspect-square size-full object-cover", className)} {...props} />
);

/**
 * Takes its corners from the frame, so a frame with another radius needs no change here.
 */
export const AvatarFallback = ({ className, ...props }: PartProps<"span">) => (
  <Avatar.Fallback
    className={cn(
      "flex size-full items-center justify-center rounded-[inherit] bg-neutral-lighter font-semibold text-neutral-dark",
      className,
    )}
    {...props}
  />
);
