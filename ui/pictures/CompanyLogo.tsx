/*
 * Fills its parent with a company's logo, or with the product's own when the address is missing or
 * empty; both keep their proportions and their horizontal position.
 */
import { ProductLogo } from "./ProductLogo";

interface CompanyLogoProps {
  logoUrl?: string | null | undefined;
  fitPosition?: "center" | "left";
}

export const CompanyLogo = ({ logoUrl, fitPosition = "center" }: CompanyLogoProps) =>
  logoUrl ? (
    <img
      src={logoUrl}
      alt=""
      className="size-full object-contain"
      style={{ objectPosition: fitPosition }}
    />
  ) : (
    <ProductLogo
      className="size-full"
      preserveAspectRatio={fitPosition === "left" ? "xMinYMid" : "xMidYMid"}
    />
  );
