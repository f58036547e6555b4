/*
 * Shows the company's logo with a button to choose another and one to delete it. The visible edit
 * button opens a hidden file input, whose file goes straight to the parent. The parent checks it
 * and answers with a new preview, so this component keeps no file itself. Its only state is
 * whether a deletion is under way.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { LogoSquareImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { LookPanel } from "./LookPanel";

interface LogoPickerProps {
  /** The logo that there is. */
  url: string | undefined;
  /** The one that is chosen and not saved yet. */
  preview: string | undefined;
  /**
   * Gets undefined when the input holds no file; the handler has to cope with that.
   */
  handleChangeLogo: (file: File | undefined) => unknown;
  /**
   * Has to settle without rejecting, because the delete button's loading state ends only after it
   * resolves.
   */
  handleDeleteLogo: () => Promise<unknown>;
}

/**
 * A chosen picture comes before the saved one, and a placeholder stands in when there is neither.
 * The delete button needs at least one of the two.
 */
export const LogoPicker = ({
  url,
  preview,
  handleChangeLogo,
  handleDeleteLogo,
}: LogoPickerProps) => {
  const { t } = useTranslation();
  // The input is hidden, so the edit button reaches it through this ref and clicks it.
  const input = useRef<HTMLInputElement>(null);
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async () => {
    // Set before the request, so that the button shows as loading for the whole wait.
    setIsDeleting(true);
    await handleDeleteLogo();
    setIsDeleting(false);
  };

  return (
    <LookPanel title={t("company.customization.logo.title")}>
      <div className="flex flex-wrap items-start gap-x-6 gap-y-4">
        <div className="flex flex-col items-center gap-2">
          <div className="relative grid size-44 place-items-center overflow-hidden rounded-xl border border-neutral-lighter">
            <img
              src={preview ?? url ?? LogoSquareImage}
              alt={t("company.customization.logo.title")}
              className="size-full object-contain opacity-50"
            />
            <span className="absolute inset-0 bg-neutral-medium/15" />
            <IconButton
              icon="EditSimpleOutline"
              label={t("company.customization.logo.edit")}
              variant="plain"
              color="inverse"
              onClick={() => input.current?.click()}
              className="absolute shadow-md"
            />
          </div>
          <input
            ref={input}
            type="file"
            accept="image/png"
            hidden
            onChange={({ target }) => {
              // Read before the value is cleared: clearing it also empties the input's list of
              // files.
              const file = target.files?.[0];
              // The same file can then be chosen again.
              target.value = "";
              // Not awaited, as nothing here depends on the result: a file that is accepted comes
              // back as the preview.
              void handleChangeLogo(file);
            }}
          />
          {(url ?? preview) && (
            <Button
              variant="ghost"
              color="danger"
              size="small"
              loading={isDeleting}
              onClick={() => void remove()}
            >
              {t("company.customization.logo.delete")}
            </Button>
          )}
        </div>
        <Text type="caption" as="div" className="flex items-center gap-2 text-neutral-medium">
          <KitIcon name="InfoCircleOutline" className="shrink-0" />
          {t("company.customization.logo.imageInfos")}
        </Text>
      </div>
    </LookPanel>
  );
};
