import { useTranslation } from "react-i18next";
import { Urls } from "../../core/links/legalPages";
import { cn } from "../../ui/cn";

const links = Urls && {
  ces: Urls.suggestPlenvo,
  cgu: Urls.termsOfUse,
  legalTerms: Urls.legalNotice,
};

export const PageFooter = ({ className }: { className?: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "components.PageFooter" });
  if (!links) return null;
  return (
    <footer className={cn("flex flex-wrap gap-x-6 gap-y-2 text-caption", className)}>
      {Object.entries(links).map(([name, href]) => (
        <a
          key={name}
          href={href}
          target="_blank"
          rel="noopener noreferrer"
          className="py-1 underline-offset-4 hover:underline"
        >
          {t(name)}
        </a>
      ))}
    </footer>
  );
};
