import { cn } from "../../ui/cn";
import { ProductLogo } from "../../ui/pictures/ProductLogo";
import "./authLayout.css";

interface AuthLogoProps {
  logoUrl?: string | null | undefined;
  /** What the picture says: the company's name, or ours. */
  name: string;
  className?: string;
}

export const AuthLogo = ({ logoUrl, name, className }: AuthLogoProps) => (
  <header className={cn("auth-logo", className)}>
    {logoUrl ? (
      <img src={logoUrl} alt={name} className="size-full object-contain md:object-left" />
    ) : (
      <ProductLogo aria-label={name} className="size-full" preserveAspectRatio="xMinYMid" />
    )}
  </header>
);
