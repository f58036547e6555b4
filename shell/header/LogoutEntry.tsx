/*
 * Draws the menu entry that signs the person out, using the shared logout hook.
 */
import { useTranslation } from "react-i18next";
import { DropdownMenuEntry, MenuIconTile } from "../../ui/overlays/DropdownMenuEntry";
import { ButtonImage } from "../../ui/pictures/pictures";
import { useLogout } from "../../ui/session/useLogout";

/** The last entry of every user menu. */
export const LogoutEntry = () => {
  const { t } = useTranslation();
  const logout = useLogout();
  // Needed twice: as the visible label, and as plain text for the menu, since the entry also
  // contains a picture.
  const text = t("navigation.header.menu.logOut");
  return (
    <DropdownMenuEntry textValue={text} onSelect={() => void logout()} className="text-error">
      <MenuIconTile src={ButtonImage} />
      {text}
    </DropdownMenuEntry>
  );
};
