import { lazy, Suspense, useState, type ComponentProps } from "react";
import { UserMenuTrigger } from "./UserMenuTrigger";

const loadMenu = () => import("./UserMenuDropdown");
const UserMenuDropdown = lazy(loadMenu);

/** The menu under the person's picture, which loads when a pointer or the focus comes near. */
export const UserMenu = (
  props: Pick<ComponentProps<typeof UserMenuTrigger>, "viewer" | "className">,
) => {
  const [isUsed, setIsUsed] = useState(false);
  const preload = () => void loadMenu().catch(() => {});
  const trigger = (
    <UserMenuTrigger
      {...props}
      aria-busy={isUsed || undefined}
      onPointerEnter={preload}
      onFocus={preload}
      onClick={() => setIsUsed(true)}
    />
  );
  return isUsed ? (
    <Suspense fallback={trigger}>
      <UserMenuDropdown {...props} />
    </Suspense>
  ) : (
    trigger
  );
};
