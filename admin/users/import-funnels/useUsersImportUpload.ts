import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { RestError } from "../../../core/rest/rest";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { UserImportKind } from "../import-fields/userImportKind";
import { LatestUsersImportDocument } from "./ImportFunnels.generated";
import { uploadUsersImport, type ImportedUsers } from "./uploadUsersImport";

const isSame = (one: ImportedUsers, other: ImportedUsers) =>
  one.file === other.file &&
  one.uidField === other.uidField &&
  JSON.stringify(one.mapping) === JSON.stringify(other.mapping);

/**
 * Hands a file of people over. Should its answer be lost, the next try looks first whether the file
 * has arrived: the person's latest import is another one then.
 */
export const useUsersImportUpload = (companyId: string, kind: UserImportKind) => {
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const lost = useRef<{ users: ImportedUsers; latest: string | null }>(undefined);

  /** Null before the first import; undefined when it can't be read: the file goes its way all the same. */
  const readLatest = async () => {
    const { data } = await client
      .query({
        query: LatestUsersImportDocument,
        variables: { companyId, userId },
        fetchPolicy: "no-cache",
      })
      .catch(() => ({ data: undefined }));
    const imports = data?.company?.importsPagination;
    return imports && (imports.edges[0]?.node.id ?? null);
  };

  return async (users: ImportedUsers): Promise<void> => {
    const latest = await readLatest();
    if (latest !== undefined) {
      const before = lost.current;
      lost.current = undefined;
      if (before && isSame(before.users, users) && before.latest !== latest) return;
    }
    try {
      await uploadUsersImport(companyId, kind, users);
    } catch (error) {
      const isAnswered = error instanceof RestError && error.status < 500;
      if (!isAnswered && latest !== undefined) lost.current = { users, latest };
      throw error;
    }
  };
};
