import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";

export interface NewsletterContent {
  contentType: NewsletterContentType;
  contentId: string;
}

export interface ContentSelectorProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  onContentSelected: (content: NewsletterContent) => void;
}

/** Picks one of the company's contents for a newsletter. Its owner closes it. */
export const NewsletterFormContentSelectorModal = lazyOverlay<ContentSelectorProps>(
  () => import("./ContentSelectorPanel"),
);
