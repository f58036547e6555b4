import { cn } from "../../ui/cn";
import { ProductLogo } from "../../ui/pictures/ProductLogo";

interface AuthLogoProps {
  logoUrl?: string | null | undefined;
  /** What the picture says: the company's name, or ours. */
  name: string;
  className?: string;
}

export const AuthLogo = ({ logoUrl, name, className }: AuthLogoProps) => (
  <header className={cn("size-30 shrink-0", className)}>
    {logoUrl ? (
      <img src={logoUrl} alt={name} className="size-full object-contain object-left" />
    ) : (
      <ProductLogo aria-label={name} className="size-full" preserveAspectRatio="xMinYMid" />
    )}
  </header>
);
