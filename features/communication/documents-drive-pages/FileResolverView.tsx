import { useEffect, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { resolveFile } from "../../../core/files/resolveFile";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { DefaultImageDownload } from "../../../ui/pictures/pictures";
import { Translation } from "../../../ui/text/Translation";

const FileLink = ({ href, children }: { href: string; children?: ReactNode }) => (
  <a href={href} target="_blank" rel="noopener noreferrer" className="underline">
    {children}
  </a>
);

type State = { url: string } | "pending" | "failed";

/**
 * A link to a file from outside the application: finds the file and starts its download. Another
 * file needs another key.
 */
export const FileResolverView = ({ fileId }: { fileId: string }) => {
  const { t } = useTranslation("translation");
  const [state, setState] = useState<State>("pending");

  useEffect(() => {
    const leaving = new AbortController();
    resolveFile(fileId, { signal: leaving.signal }).then(
      (url) => {
        if (leaving.signal.aborted) return;
        setState({ url });
        openInNewTab(url);
      },
      () => leaving.signal.aborted || setState("failed"),
    );
    return () => leaving.abort();
  }, [fileId]);

  const texts = () => {
    if (state === "pending")
      return { title: t("fileResolver.loading"), message: " ", imgSrc: DefaultImageDownload };
    if (state === "failed")
      return { title: t("fileResolver.error.title"), message: t("fileResolver.error.subtitle") };
    return {
      title: t("fileResolver.success.title"),
      message: (
        <Translation
          i18nKey="translation:fileResolver.success.subtitle"
          components={{ 2: <FileLink href={state.url} /> }}
        />
      ),
      imgSrc: DefaultImageDownload,
    };
  };

  return (
    <EmptyState
      size="page"
      className="my-auto py-12"
      {...texts()}
      action={
        <ButtonLink to="/home" className="max-lg:hidden">
          {t("fileResolver.back")}
        </ButtonLink>
      }
    />
  );
};
