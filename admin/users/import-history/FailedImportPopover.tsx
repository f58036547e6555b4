import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { UsersImportValidationErrorNotice } from "../import-recap/UsersImportValidationErrorNotice";

/** Says what to do about a failed import. A tip would close before its link can be reached. */
export const FailedImportPopover = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("usersImport");
  return (
    <Popover>
      <PopoverTrigger openOnHover className="max-w-full rounded-full">
        {children}
      </PopoverTrigger>
      <PopoverContent
        side="left"
        aria-label={t("validationError.title")}
        className="max-w-72 text-caption"
      >
        <UsersImportValidationErrorNotice />
      </PopoverContent>
    </Popover>
  );
};
