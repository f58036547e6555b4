/*
 * Draws a large tile that opens the catalogue, either without filters or around the device's
 * position. `handleClick` chooses by `navigation.search`: with a radius it goes through
 * `searchAround`, which navigates only once a position is found; otherwise it navigates at once.
 * While locating, a loader covers the label, which turns invisible but keeps its place.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { Loader } from "../../../ui/controls/Loader";
import { Text } from "../../../ui/text/Text";
import { aroundPoint } from "../catalogue-filters/filterChanges";
import { useLocate } from "../user-position/useLocate";

interface DiscoverFixedFilterTileProps {
  description: string;
  filterLabel: string;
  /** With a radius, in kilometres, the tile searches around the device. */
  navigation: { to: "/catalog"; search?: { radius: number } };
  /**
   * Runs for each accepted press before the position is known, so it is called even when locating
   * then fails.
   */
  onClick?: () => void;
  /** Pictures. */
  children: ReactNode;
}

export const DiscoverFixedFilterTile = ({
  description,
  filterLabel,
  navigation: { to, search },
  onClick,
  children,
}: DiscoverFixedFilterTileProps) => {
  const { t } = useTranslation();
  const { track } = useTracking();
  const navigate = useNavigate();
  const { isLocating, locate } = useLocate();

  const searchAround = (radius: number) => {
    track("u_catalog_discover-page-aroundme-button_click");
    return locate({
      onFound: ({ latitude, longitude }) =>
        void navigate({
          to,
          // Lays the point and radius over the current search values and keeps the others, unlike
          // the plain tile, which starts from an empty search.
          search: (current) => ({ ...current, ...aroundPoint(latitude, longitude, radius) }),
        }),
      // The viewer stays on the page, and since the tile is no longer busy they can press it
      // again.
      onFailed: () => toast.error(t("discover.fixedFilters.aroundMe.error")),
    });
  };
  const handleClick = () => {
    // The button is marked busy but not disabled, so presses still arrive while locating; this
    // keeps them from starting a second search or calling `onClick` twice.
    if (isLocating) return;
    onClick?.();
    if (search) void searchAround(search.radius);
    else void navigate({ to, search: {} });
  };

  return (
    <button
      type="button"
      aria-busy={isLocating || undefined}
      onClick={handleClick}
      className="group relative flex h-32 min-w-0 items-center justify-center overflow-hidden rounded-xl bg-primary-lightest text-left transition-shadow hover:shadow-md lg:h-40"
    >
      <span
        className={
          isLocating
            ? "invisible"
            : "flex size-full flex-col justify-between p-3 lg:flex-row lg:items-center lg:px-8"
        }
      >
        <span className="flex min-w-0 flex-col">
          <Text type="caption" as="span" className="text-neutral-dark">
            {description}
          </Text>
          <Text type="heading-4" as="span" className="lg:heading-3">
            {filterLabel}
          </Text>
        </span>
        <span className="flex shrink-0 items-center justify-end transition-transform duration-300 group-hover:scale-105">
          {children}
        </span>
      </span>
      {isLocating && (
        <span className="absolute">
          <Loader size="medium" />
        </span>
      )}
    </button>
  );
};
