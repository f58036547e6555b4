/** A brand by its place, after the first three. */
export const TopBrandRow = ({ index, label }: { index: number; label: string }) => (
  <li className="flex min-w-0 gap-3">
    <span className="w-5 shrink-0 text-right text-neutral-medium tabular-nums">{index}</span>
    <strong className="truncate">{label}</strong>
  </li>
);
