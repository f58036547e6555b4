/*
 * Lists the files of one request as links that open in a new tab. Names and order come from the
 * proofs handed in, addresses from a query of its own that repeats while the list is on screen;
 * each render joins the two by the file's id.
 */
import { useTranslation } from "react-i18next";
import { safeUrl } from "../../../core/links/safeUrl";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ReimbursementLegend } from "./ReimbursementLegend";
import {
  useGetSubventionReimbProofsQuery,
  type ReimbursementDetailProofFragment,
} from "./ReimbursementProofs.generated";

/** The files' addresses expire after half an hour. */
const pollInterval = 28 * 60 * 1000;

interface ReimbursementDetailProofsProps {
  /** The request's. */
  id: string;
  proofs: readonly ReimbursementDetailProofFragment[];
}

export const ReimbursementDetailProofs = ({ id, proofs }: ReimbursementDetailProofsProps) => {
  const { t } = useTranslation("translation");
  // Addresses in the cache may have expired already, so the first read goes to the server too.
  // Polling at 28 minutes leaves two minutes before the half hour is over.
  const { data } = useGetSubventionReimbProofsQuery({
    variables: { subventionReimbursementRequestId: id },
    fetchPolicy: "network-only",
    pollInterval,
  });
  // Undefined until the first answer: the names show at once, and safeUrl gets undefined for their
  // links.
  const files = data?.subventionReimbursementRequest?.proofs?.nodes;
  return (
    <section>
      <ReimbursementLegend>{t("ReimbursementDetail.bill")}</ReimbursementLegend>
      <ul className="mt-2 flex flex-col gap-2">
        {proofs.map((proof) => (
          <li key={proof.id}>
            <a
              href={safeUrl(files?.find((file) => file.id === proof.id)?.url)}
              target="_blank"
              rel="noopener noreferrer"
              className="group flex items-center gap-3"
            >
              <span className="grid size-10 shrink-0 place-items-center rounded-lg bg-primary-lightest text-primary-dark transition-colors group-hover:bg-primary-lighter">
                <KitIcon name="EyeOnOutline" size={16} />
              </span>
              <span className="min-w-0 wrap-anywhere">{proof.originalName}</span>
            </a>
          </li>
        ))}
      </ul>
    </section>
  );
};
