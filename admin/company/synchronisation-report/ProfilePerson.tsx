/*
 * Renders the name of the user linked to a profile, last name in capitals and first name
 * capitalised by CSS, or a muted placeholder text when the user is null.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";

/** Whom a profile of the HR software stands for; maybe nobody. */
export const ProfilePerson = ({
  user,
}: {
  user: { firstName: string; lastName: string } | null;
}) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationProfilesTable.columns.user",
  });
  if (!user) return <span className="text-neutral-medium">{t("emptyCell")}</span>;
  return (
    <Text as="span" semibold>
      {user.lastName.toUpperCase()}&nbsp;<span className="capitalize">{user.firstName}</span>
    </Text>
  );
};
