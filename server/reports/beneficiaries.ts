/*
 * Builds the spreadsheet of a company's household members, one row per member with the person they
 * belong to. The rows come from a function of their own, which the archive of proofs uses too, so
 * both exports start from the same people before that one keeps only the accepted.
 */
import type {
  BeneficiaryRelationship,
  BeneficiaryStatus,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { BeneficiaryRecord } from "../family/records";
import { accessOf } from "../people/access";
import type { CompanyRecord, UserRecord } from "../people/records";
import { groupBy } from "../query/groupBy";
import type { Column } from "../spreadsheets/cells";
import { writeXlsx } from "../spreadsheets/writeXlsx";
import { peopleMatching } from "../targeting/audience";

/**
 * Typed as a full record, so a new relationship fails to compile until it has a label.
 */
const relationships: Record<BeneficiaryRelationship, string> = {
  CHILD: "Enfant",
  PARTNER: "Conjoint",
};
const statuses: Record<BeneficiaryStatus, string> = {
  ACCEPTED: "Validé",
  PENDING: "En attente",
  REJECTED: "Refusé",
};

interface Row {
  user: UserRecord;
  beneficiary: BeneficiaryRecord;
}

/** The members of people's households, after the people. */
export const householdsOf = ({ db, now }: Context, company: CompanyRecord): Row[] => {
  // Grouped once over all companies; the people picked next narrow it down to one.
  const households = groupBy(db.beneficiaries.all(), ({ userId }) => userId);
  // Rows follow the order of the people. Someone without a household yields an empty list and so
  // no row: two people with 0 and 3 members give 3 rows.
  return peopleMatching({ db, now }, company.id, null).flatMap((user) =>
    (households.get(user.id) ?? []).map((beneficiary) => ({ user, beneficiary })),
  );
};

export const writeBeneficiaries = (context: Context, company: CompanyRecord): Promise<Buffer> => {
  const columns: Column<Row>[] = [
    { title: "Prénom de l’utilisateur", value: ({ user }) => user.firstName },
    { title: "Nom de l’utilisateur", value: ({ user }) => user.lastName },
    { title: "E-mail", value: ({ user }) => user.email },
    { title: "Accès de l’utilisateur", value: ({ user }) => accessOf(context.db, user) },
    { title: "Prénom de l’ayant droit", value: ({ beneficiary }) => beneficiary.firstName },
    { title: "Nom de l’ayant droit", value: ({ beneficiary }) => beneficiary.lastName },
    { title: "Date de naissance", value: ({ beneficiary }) => beneficiary.birthDate },
    { title: "Lien", value: ({ beneficiary }) => relationships[beneficiary.relationship] },
    { title: "Date d’union", value: ({ beneficiary }) => beneficiary.unionDate },
    { title: "Statut", value: ({ beneficiary }) => statuses[beneficiary.status] },
  ];
  return writeXlsx(columns, householdsOf(context, company));
};
