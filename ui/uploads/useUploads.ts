import { useState } from "react";

/** Whether any upload field of a form has a file on its way, which the values would lack. */
export const useUploads = () => {
  const [uploading, setUploading] = useState<Record<string, boolean>>({});
  return {
    isUploading: Object.values(uploading).includes(true),
    /** What the field of that name reports to. */
    reportOf: (field: string) => (isUploading: boolean) =>
      setUploading((known) => ({ ...known, [field]: isUploading })),
  };
};
