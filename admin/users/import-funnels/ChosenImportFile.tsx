/*
 * Shows the chosen file as a tile that can be removed, and below it either a note that it is being
 * read or its number of rows.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { FileTile } from "../../../ui/uploads/FileTile";

interface ChosenImportFileProps {
  file: File;
  /**
   * Null and 0 both leave the line below the tile empty.
   */
  rowsNumber: number | null;
  isReading: boolean;
  onRemove: () => void;
}

/** The file with the number of people in it. */
export const ChosenImportFile = ({
  file,
  rowsNumber,
  isReading,
  onRemove,
}: ChosenImportFileProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.ImportFileStep" });
  return (
    <>
      <FileTile
        name={file.name}
        mimeType={file.type}
        size={file.size}
        status="SUCCESS"
        onRemove={onRemove}
      />
      <Text type="caption" as="output" className="text-neutral-medium">
        {isReading ? t("reading") : rowsNumber ? t("rows", { count: rowsNumber }) : null}
      </Text>
    </>
  );
};
