/*
 * Picks the picture beside a post's author. The logo comes from the selected company in the
 * layout's context, so the caller only says whether the post is global; a company without a logo
 * gets the product's image too.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Avatar } from "../../../ui/pictures/Avatar";
import { ProductLogoImage } from "../../../ui/pictures/pictures";

/** The company's logo; the product's for a post of the platform. */
export const PublicationAuthorLogo = ({ isGlobal }: { isGlobal: boolean }) => {
  const { logoUrl } = useSelectedCompany();
  return isGlobal || !logoUrl ? (
    <img src={ProductLogoImage} alt="Plenvo Logo" className="size-11 shrink-0 object-contain" />
  ) : (
    <Avatar imgUrl={logoUrl} alt="" size="small" objectFit="contain" />
  );
};
