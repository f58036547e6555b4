import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { FoldableCell } from "../../../ui/tables/FoldableCell";
import type { SubventionDetailGranteeFragment } from "./AllowanceGranteesTab.generated";

type Target = SubventionDetailGranteeFragment["grantees"][number]["target"];

const kindOf = (target: Target) => {
  if (target.__typename === "User") return "user";
  return target.relationship === "PARTNER" ? "partner" : "child";
};

interface GranteeNamesProps {
  row: SubventionDetailGranteeFragment;
  /** Reaches what folds and unfolds the names. */
  ref: Ref<HTMLButtonElement>;
}

/** An employee with those of the family who count too. */
export const GranteeNames = ({ row: { node, grantees }, ref }: GranteeNamesProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "SubventionDetailBeneficiaries.table.beneficiary",
  });
  return (
    <FoldableCell ref={ref} value={`${node.firstName} ${node.lastName} (${grantees.length})`}>
      <ul className="pt-2 pl-10">
        {grantees.map(({ id, target }) => (
          <li key={id} className="py-0.5">
            {target.firstName} {target.lastName}{" "}
            <span className="text-neutral-medium">({t(kindOf(target))})</span>
          </li>
        ))}
      </ul>
    </FoldableCell>
  );
};
