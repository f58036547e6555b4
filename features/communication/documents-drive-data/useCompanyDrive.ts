import { useCompanyDriveQuery } from "./DocumentsDriveData.generated";

/** The company's drive; the newest documents are found without it. */
export const useCompanyDrive = (folderId: string | undefined) =>
  useCompanyDriveQuery({ skip: folderId === "newest" });
