import { Text } from "../../../ui/text/Text";

interface PopularCategoryTileProps {
  onClick: () => void;
  iconUrl: string | null;
  categoryName: string;
  backgroundImageUrl: string | null;
}

/** The picture is a shape only, in the company's colour. */
export const PopularCategoryTile = ({
  onClick,
  iconUrl,
  categoryName,
  backgroundImageUrl,
}: PopularCategoryTileProps) => (
  <button
    type="button"
    onClick={onClick}
    className="group relative flex h-16 min-w-0 items-center gap-3 overflow-hidden rounded-xl border border-neutral-lighter bg-white px-4 text-left shadow-sm transition-shadow hover:shadow-md lg:h-20"
  >
    {backgroundImageUrl && (
      <span
        aria-hidden
        className="absolute inset-y-0 right-0 w-24 bg-primary-lighter/50 transition-colors group-hover:bg-primary-lighter"
        style={{ mask: `url(${JSON.stringify(backgroundImageUrl)}) center / contain no-repeat` }}
      />
    )}
    {iconUrl && <img src={iconUrl} alt="" className="size-12 shrink-0 object-contain" />}
    <Text as="span" bold className="relative truncate">
      {categoryName}
    </Text>
  </button>
);
