import { cn } from "../cn";
import { SafeHtml } from "../html/SafeHtml";
import "./wysiwyg.css";

interface WysiwygViewerProps {
  content: string | null | undefined;
  className?: string;
}

/** Shows a text written with the editor, without loading the editor. */
export const WysiwygViewer = ({ content, className }: WysiwygViewerProps) => (
  <SafeHtml html={content} className={cn("wysiwyg company-custom-font-content", className)} />
);
