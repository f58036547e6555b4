import { NewsletterContentCard } from "../newsletter-content-cards/NewsletterContentCard";
import type { NewsletterContent } from "../newsletter-content-cards/NewsletterFormContentSelectorModal";

interface NewsletterContentsProps {
  contents: NewsletterContent[];
  onChange: (contents: NewsletterContent[]) => void;
}

/** The contents that the mail presents, each with its remove button. */
export const NewsletterContents = ({ contents, onChange }: NewsletterContentsProps) => (
  <div className="grid gap-4 empty:hidden sm:grid-cols-2">
    {contents.map(({ contentType, contentId }, i) => {
      const isSame = (other: NewsletterContent) => other.contentId === contentId;
      return (
        <NewsletterContentCard
          // The same content may stand here twice.
          key={`${contentId} ${contents.slice(0, i).filter(isSame).length}`}
          contentType={contentType}
          contentId={contentId}
          onRemoveClicked={() => onChange(contents.filter((other) => !isSame(other)))}
        />
      );
    })}
  </div>
);
