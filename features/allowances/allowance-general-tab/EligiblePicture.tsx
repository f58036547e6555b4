export const eligibleRowClass =
  "-mx-2 flex items-center gap-4 rounded-lg p-2 transition-colors hover:bg-neutral-lightest";

interface EligiblePictureProps {
  src: string | null | undefined;
  alt: string;
}

/** The logo of a brand or the icon of a category where an allowance can be spent. */
export const EligiblePicture = ({ src, alt }: EligiblePictureProps) => (
  <span className="grid size-14 shrink-0 place-items-center rounded-lg bg-white p-2 shadow-md">
    {src && <img src={src} alt={alt} className="size-full object-contain" />}
  </span>
);
