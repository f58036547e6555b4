import { useApolloClient } from "@apollo/client/react";
import { ensureAsShown, readStored } from "../../../core/graphql/asShown";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Translation } from "../../../ui/text/Translation";
import { UserDocument, type UserQuery } from "../user-detail-layout/UserDetailLayout.generated";

type Member = NonNullable<UserQuery["user"]>;
type StoredPaper = Member["proofFiles"][number];
type StoredRelative = Member["beneficiariesPagination"]["nodes"][number];
type Ids = readonly { id: string }[];

/** What is looked at before a decision; lists show more. */
type Paper = Pick<StoredPaper, "id" | "metadata" | "name" | "status"> & { files: Ids };
type Relative = Pick<
  StoredRelative,
  "birthDate" | "firstName" | "id" | "lastName" | "relationship" | "status" | "unionDate"
> & { proofsPagination: { nodes: Ids } };
export type HandedIn = Paper | Relative;

export type Decision = "accept" | "followUp" | "reject";

const idsOf = (files: Ids) => files.map(({ id }) => id);
const termsOf = (request: HandedIn) =>
  "files" in request
    ? {
        status: request.status,
        name: request.name,
        metadata: request.metadata,
        files: idsOf(request.files),
      }
    : {
        status: request.status,
        firstName: request.firstName,
        lastName: request.lastName,
        relationship: request.relationship,
        birthDate: request.birthDate,
        unionDate: request.unionDate,
        files: idsOf(request.proofsPagination.nodes),
      };

const outcomes: Record<Decision, readonly HandedIn["status"][]> = {
  accept: ["ACCEPTED", "APPROVED"],
  reject: ["REJECTED"],
  followUp: [],
};

/**
 * Nobody decides on what they haven't seen: a request may have been declined, corrected and handed in
 * again since. It is read by its member, as a filtered list may no longer have it.
 */
export const useEnsureAsHandedIn = () => {
  const client = useApolloClient();
  const { id: companyId } = useSelectedCompany();
  return async (userId: string, shown: HandedIn, decision: Decision) => {
    const read = async () => {
      const { user } =
        (await readStored(client, { query: UserDocument, variables: { userId, companyId } })) ?? {};
      const requests: readonly HandedIn[] =
        ("files" in shown ? user?.proofFiles : user?.beneficiariesPagination.nodes) ?? [];
      const stored = requests.find(({ id }) => id === shown.id);
      // Decided so already, maybe here, when only the answer was lost: the server tells the two apart.
      return stored && outcomes[decision].includes(stored.status) ? undefined : stored;
    };
    await ensureAsShown({
      id: shown.id,
      shown,
      read,
      terms: termsOf,
      text: <Translation i18nKey="adminUsers:requestChanged" />,
    });
  };
};
