/*
 * Joins a contact form's picture value to an upload, with an editable avatar as the visible
 * control. The hooks are given no form control, so the component has to stand inside the form's
 * provider. A finished upload goes straight into the form value, and the cross, shown only while
 * there is a value, sets it to null.
 */
import { useController, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { Avatar } from "../../../ui/pictures/Avatar";
import { Text } from "../../../ui/text/Text";
import { PictureUpload } from "../../../ui/uploads/PictureUpload";
import type { ContactValues } from "./contactFormSchema";

interface ContactPictureFieldProps {
  /**
   * Handed on to the upload as it is, so that the parent can tell when a picture is still on its
   * way.
   */
  onUploadingChange: (isUploading: boolean) => void;
}

/** The contact's photo, or the initials as they are typed. */
export const ContactPictureField = ({ onUploadingChange }: ContactPictureFieldProps) => {
  const { t } = useTranslation("adminCompany", {
    keyPrefix: "components.AddUpdateContactForm.fields.picture",
  });
  // The value is the whole stored picture, not just its id: the avatar needs the url of its file.
  const { field } = useController<ContactValues, "picture">({ name: "picture" });
  // Watching renders this field again with each change of either name.
  const [firstName, lastName] = useWatch<ContactValues, ["firstName", "lastName"]>({
    name: ["firstName", "lastName"],
  });
  return (
    <div className="flex flex-col items-center gap-4 rounded-xl border border-dashed border-neutral-light p-4 text-center">
      <div className="relative">
        <PictureUpload
          type="POINT_OF_CONTACT_PICTURE"
          onSuccess={field.onChange}
          onUploadingChange={onUploadingChange}
        >
          <Avatar
            editable
            imgUrl={field.value?.file.url}
            alt=""
            firstName={firstName}
            lastName={lastName}
          />
        </PictureUpload>
        {field.value && (
          <IconButton
            icon="Cross12Outline"
            label={t("delete")}
            variant="plain"
            size="small"
            onClick={() => field.onChange(null)}
            className="absolute -top-3 -right-3 size-8 min-h-8 shadow-sm"
          />
        )}
      </div>
      <Text type="caption" className="text-neutral-medium">
        {t("label")}
      </Text>
    </div>
  );
};
