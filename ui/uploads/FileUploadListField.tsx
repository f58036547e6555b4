import { useState } from "react";
import { FileUploadList, type FileUploadListProps } from "./FileUploadList";
import { idsOf, type UploadItem } from "./useUploadList";

interface FileUploadListFieldProps extends Omit<FileUploadListProps, "defaultValue"> {
  /** Bound by the form field around it. */
  value?: UploadItem[] | null | undefined;
}

/** The upload list of a form field, whose value is the stored files. */
export const FileUploadListField = ({ value, onChange, ...props }: FileUploadListFieldProps) => {
  const [shownIds, setShownIds] = useState(idsOf(value));
  const [version, setVersion] = useState(0);

  // A form that is filled or reset later brings other files than the list itself reported.
  if (idsOf(value) !== shownIds) {
    setShownIds(idsOf(value));
    setVersion(version + 1);
  }
  const handleChange = (items: UploadItem[]) => {
    setShownIds(idsOf(items));
    onChange?.(items);
  };

  return <FileUploadList key={version} {...props} defaultValue={value} onChange={handleChange} />;
};
FileUploadListField.bindsValue = true as const;
