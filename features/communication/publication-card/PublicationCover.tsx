/*
 * Shows a picture on the post with a chip that tells what is announced. pictureOf chooses the
 * picture, and when it gives none, neither frame nor chip is drawn. pointer-events-none lets
 * clicks on the picture fall through to the card's link.
 */
import { CompanyDocumentPlaceholder } from "../../../ui/pictures/pictures";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import type { PublicationCardFragment } from "./PublicationCard.generated";
import { PublicationTargetChip } from "./PublicationTargetChip";

const pictureClass = "size-full object-cover";

/** The picture of what is announced, or of the post itself. */
const pictureOf = ({ target, cover }: PublicationCardFragment) => {
  // Undefined stands for a target with no picture of its own, such as a folder, and for no target
  // at all.
  const address =
    target?.__typename === "Article"
      ? target.coverURL
      : target?.__typename === "CompanyDocument"
        ? CompanyDocumentPlaceholder
        : undefined;
  if (address) return <img src={address} alt="" decoding="async" className={pictureClass} />;
  // The test is for undefined and not for any empty value: an article whose coverURL is null or
  // empty shows no picture, even if the post has a cover.
  return address === undefined && cover ? (
    <ProgressivePicture picture={cover} alt="" className={pictureClass} />
  ) : null;
};

export const PublicationCover = ({ publication }: { publication: PublicationCardFragment }) => {
  const picture = pictureOf(publication);
  return (
    picture && (
      <div className="pointer-events-none relative h-51 overflow-hidden rounded-lg bg-neutral-lighter">
        {picture}
        <div className="absolute bottom-3 left-3">
          <PublicationTargetChip fragment={publication} />
        </div>
      </div>
    )
  );
};
