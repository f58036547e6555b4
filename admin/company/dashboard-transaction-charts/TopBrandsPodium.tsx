/*
 * Draws brands in the order given, without sorting: the first three with logos in a row, the rest
 * as numbered rows from 4 on. With three brands or fewer the second list is left out. Each podium
 * entry spans two rows of a shared grid, so the logos align at their lower edge and the names
 * begin at one height.
 */
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import type { BrandViewsFragment } from "./DashboardTransactionCharts.generated";
import { TopBrandRow } from "./TopBrandRow";

/**
 * The logo's width and height in pixels by place: 72 for the first, 48 for the third. There must
 * be as many entries as podium places.
 */
const sizes = [72, 56, 48];

/** The three most viewed brands with their logos, then the others. */
export const TopBrandsPodium = ({ items }: { items: readonly BrandViewsFragment[] }) => (
  <div className="flex w-full flex-col gap-6">
    <ol className="grid grid-cols-3 gap-2">
      {items.slice(0, 3).map(({ node }, i) => (
        <li
          key={node.id}
          className="row-span-2 grid min-w-0 grid-rows-subgrid justify-items-center"
        >
          <div
            className="self-end overflow-hidden rounded-full bg-white shadow-md"
            style={{ width: sizes[i], height: sizes[i] }}
          >
            <ProgressivePicture
              picture={node.logo}
              alt={`${node.name} logo`}
              className="size-full object-cover"
            />
          </div>
          <strong className="w-full text-center text-caption text-balance wrap-break-word hyphens-auto">
            {i + 1}. {node.name}
          </strong>
        </li>
      ))}
    </ol>
    {items.length > 3 && (
      <ol start={4} className="flex flex-col gap-2.5">
        {items.slice(3).map(({ node }, i) => (
          <TopBrandRow key={node.id} index={i + 4} label={node.name} />
        ))}
      </ol>
    )}
  </div>
);
