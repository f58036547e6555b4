import type { ReactNode } from "react";
import { cn } from "../../ui/cn";

/** A page that stands alone, without menus, in the calm colours of the sign-in. */
export const FullPage = ({ className, children }: { className?: string; children: ReactNode }) => (
  <main
    className={cn(
      "flex min-h-dvh flex-col items-center justify-center bg-radial-[at_50%_0%] from-primary-lightest to-white px-6 py-12 text-center",
      className,
    )}
  >
    {children}
  </main>
);
