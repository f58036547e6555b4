/*
 * Pairs a button that tells whether filters are active with a bottom drawer that holds the filters
 * given as children. Both share isOpen: the button sets it, and the drawer or its closing button
 * clears it. Closing applies nothing; it only hides the drawer.
 */
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { FilterCountBadge } from "./FilterCountBadge";
import { useActiveFilterCount } from "./useActiveFilterCount";

/** The filters of screens that are too small for a row of them. */
export const CatalogFiltersDrawer = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("catalog");
  const texts = "components.CatalogFiltersDrawer";
  // The drawer doesn't own this state: when it closes by itself, that comes back through
  // onOpenChange.
  const [isOpen, setIsOpen] = useState(false);
  // One number drives both signs: 0 gives a neutral button without a dot, 3 a primary one with a
  // dot.
  const count = useActiveFilterCount();
  return (
    <>
      <FilterCountBadge count={count} dot={count > 0}>
        <Button
          variant="stroke"
          color={count ? "primary" : "neutral"}
          iconLeft="FilterOutline"
          aria-haspopup="dialog"
          onClick={() => setIsOpen(true)}
        >
          {t(`${texts}.filters`)}
        </Button>
      </FilterCountBadge>
      <BottomDrawer
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={t(`${texts}.filters`)}
        className="lg:hidden"
      >
        {children}
        {/* Down to the drawer's edge: nothing shows below the button. */}
        <div className="sticky bottom-0 bg-white pt-4 after:absolute after:inset-x-0 after:top-full after:h-5 after:bg-white">
          <Button fluid onClick={() => setIsOpen(false)}>
            {t(`${texts}.close`)}
          </Button>
        </div>
      </BottomDrawer>
    </>
  );
};
