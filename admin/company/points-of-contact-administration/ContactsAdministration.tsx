/*
 * Frames the sortable contacts with a title, an introduction and the button for a new contact. The
 * count flows upwards: the list reports its total through setCount, and both titles are rendered
 * again with it.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { usePhonePlace } from "../../../frame/layout/usePhonePlace";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { AddContactAction } from "./AddContactAction";
import { DraggableContactsList } from "./DraggableContactsList";

export const ContactsAdministration = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation(["adminCompany", "core"]);
  // Stays 0 until the list reports its first total.
  const [count, setCount] = useState(0);
  // The phone frame gets the same count under its own text key.
  usePhonePlace({
    title: t("core:components.mobileAppHeader.titles.contacts", { count }),
    backTo: "/admin/relation",
  });
  return (
    <>
      <SectionHeader
        title={t("views.AdminContactsPage.title", { count })}
        isOnPhoneHeader
        action={<AddContactAction companyId={companyId} />}
      >
        {t("views.AdminContactsPage.content")}
      </SectionHeader>
      <DraggableContactsList companyId={companyId} onContactsTotalCountChange={setCount} />
    </>
  );
};
