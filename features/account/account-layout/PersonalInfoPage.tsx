/*
 * Lays out a person's picture and the forms for identity, password and addresses below one
 * another. The picture, password and address parts work from the `viewer` given by the caller,
 * while the identity form waits for a query of the page's own. A company can block updates, which
 * swaps the introduction for a warning and disables the identity and address forms.
 */
import { Suspense, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { PersonnalAddressForm } from "../address-form/PersonnalAddressForm";
import {
  usePersonalInfoPageQuery,
  type PersonalInfoPageViewerFragment,
} from "./AccountLayout.generated";
import { PasswordUpdateForm } from "./PasswordUpdateForm";
import { PersonnalInformationsForm } from "./PersonnalInformationsForm";
import { ProfileAvatar } from "./ProfileAvatar";

const Heading = ({ children }: { children: ReactNode }) => (
  <Text type="heading-3" as="h2" className="mt-4 border-b border-neutral-lighter pb-3">
    {children}
  </Text>
);

/** A person's own data: picture, identity, password and addresses. */
export const PersonalInfoPage = ({ viewer }: { viewer: PersonalInfoPageViewerFragment }) => {
  const { t } = useTranslation(["translation", "user"]);
  const { data, loading, refetch } = usePersonalInfoPageQuery();
  // No company counts as not blocked.
  const isBlocked = viewer.company?.features.blockCreateUpdateUser ?? false;
  // Only a load without data takes the whole page. Once there is data, a further load leaves the
  // forms mounted, and with them what has been typed.
  if (loading && !data) return <PageLoader />;

  // The identity form suspends while it makes a stored phone number readable; without this
  // boundary the wait would pass to one further up.
  return (
    <Suspense fallback={<PageLoader />}>
      <div className="flex flex-col gap-6">
        {isBlocked ? (
          <Alert color="warning">{t("views.personalInfoPage.disabledUpdates")}</Alert>
        ) : (
          <Text className="text-neutral-medium">{t("account.general.advantage.info")}</Text>
        )}
        <ProfileAvatar showText editable viewer={viewer} />
        <Heading>{t("account.general.editProfileForm.title")}</Heading>
        {data?.viewer ? (
          <PersonnalInformationsForm user={data.viewer} disabled={isBlocked} />
        ) : (
          <QueryError size="small" onRetry={() => refetch()} />
        )}
        <Divider top={2} bottom={2} />
        <PasswordUpdateForm user={viewer} />
        <Heading>{t("account.general.editAddressForm.titles.billingAndShipping")}</Heading>
        <PersonnalAddressForm user={viewer} disabled={isBlocked} />
      </div>
    </Suspense>
  );
};
