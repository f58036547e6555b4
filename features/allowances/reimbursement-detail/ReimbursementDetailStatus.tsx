/*
 * Turns the status of a request into one or two coloured boxes. An approved request first gets the
 * box that says so, with its date, and below it a second one about the money: what is still
 * missing, that it is pending, or that it failed. Once the payout has succeeded, a single box
 * tells both. Two of the boxes run a query of their own, and because they are mounted only for
 * their status, those queries aren't sent for other requests.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { Loader } from "../../../ui/controls/Loader";
import { Text } from "../../../ui/text/Text";
import {
  useReimbursementDetailStatusQuery,
  useReimbursementDetailViewerStatusQuery,
  type ReimbursementDetailFragment,
} from "./ReimbursementDetail.generated";
import { ReimbursementDetailStatusBox } from "./ReimbursementDetailStatusBox";

/**
 * Narrower than the fragment: the boxes depend on these four fields alone, so a caller may pass
 * any object that has them.
 */
type Reimbursement = Pick<
  ReimbursementDetailFragment,
  "id" | "processedAt" | "rejectedReason" | "status"
>;

/**
 * Gives the boxes one shared translation prefix. It is a hook, so it must be called at the top of
 * a component, before any condition.
 */
const useTexts = () => useTranslation("translation", { keyPrefix: "ReimbursementDetailStatus" }).t;

/** " on 12/03/2027", when there is a date. */
const OnDate = ({ date }: { date: Date | null }) => {
  const t = useTexts();
  // A null date is returned as it is, and React renders nothing for it. The space must be part of
  // the string, because JSX drops the line break between the status word and this component.
  return date && ` ${t("on")} ${formatDate(date, "L")}`;
};

/**
 * Used for three statuses, approved, payout created and payout failed, so it says nothing about
 * the payment itself.
 */
const Approved = ({ processedAt }: Reimbursement) => {
  const t = useTexts();
  return (
    <ReimbursementDetailStatusBox
      icon="CheckCircleOutline"
      iconClassName="text-success"
      bgColor="green-light"
      titleElement={
        <Text className="text-success">
          <strong>{t("Approved")}</strong>
          <OnDate date={processedAt} />
        </Text>
      }
    />
  );
};

/**
 * The reason is optional, but the advice to contact the administrator shows with or without it.
 */
const Rejected = ({ processedAt, rejectedReason }: Reimbursement) => {
  const t = useTexts();
  return (
    <ReimbursementDetailStatusBox
      icon="CrossCircleOutline"
      iconClassName="text-error"
      bgColor="red-light"
      titleElement={
        <Text className="text-error">
          <strong>{t("Rejected")}</strong>
          <OnDate date={processedAt} />
        </Text>
      }
    >
      <div className="mt-2 flex flex-col gap-1 wrap-anywhere">
        {rejectedReason && (
          <Text className="whitespace-pre-line">
            <strong>{t("RejectedCause")}</strong> : {rejectedReason}
          </Text>
        )}
        <Text italic>{t("contactAdmin")}</Text>
      </div>
    </ReimbursementDetailStatusBox>
  );
};

/** The company has agreed, but nothing can be paid yet. */
const AwaitingPayout = () => {
  const t = useTexts();
  // A cached answer shows at once and is then read again, so that a bank account added since then
  // changes the text.
  const { data } = useReimbursementDetailViewerStatusQuery({
    fetchPolicy: "cache-and-network",
  });
  const accounts = data?.viewer?.mangopayUser?.bankAccountsPagination;
  // Looks at the first account only. If there is one but it has no IBAN, the link reads
  // "missingIBAN"; if it has one, "missingId". Until the data is there the link is left out, since
  // false would otherwise claim a missing IBAN too early.
  const hasAccount = Boolean(accounts?.totalCount && accounts.nodes[0]?.IBAN);
  return (
    <ReimbursementDetailStatusBox
      icon="WarningTriangleOutline"
      iconClassName="text-warning"
      bgColor="yellow-light"
      titleElement={
        <Text className="text-warning">
          <strong>{t("awaitingPayout")}</strong>
          {data && (
            <>
              {" ("}
              <Link to="/account/bank-account" className="underline underline-offset-2">
                {t(hasAccount ? "missingId" : "missingIBAN")}
              </Link>
              )
            </>
          )}
        </Text>
      }
    />
  );
};

const PaidOut = ({ id, processedAt }: Reimbursement) => {
  const t = useTexts();
  const { data, loading } = useReimbursementDetailStatusQuery({ variables: { id } });
  // Takes the first payout. While the query runs, or when it brings none, the empty list leaves
  // this undefined and the box tells of the approval alone. The two dates differ in meaning:
  // processedAt goes with the approval, the payout's createdAt with the money.
  const [payOut] =
    data?.subventionReimbursementRequest?.mangopayBankwirePayOutPagination.nodes ?? [];
  return (
    <ReimbursementDetailStatusBox
      icon="CheckCircleOutline"
      iconClassName="text-success"
      bgColor="green-light"
      titleElement={
        <Text as="div" className="text-success">
          {t("Approved")}
          <OnDate date={processedAt} />
          {loading && <Loader size="small" className="inline-flex" />}
          {payOut && (
            <>
              {", "}
              <strong>{t("reimbursementDone")}</strong> {formatDate(payOut.createdAt, "L")}
            </>
          )}
        </Text>
      }
    />
  );
};

/** Where a request stands between the company's decision and the money's arrival. */
export const ReimbursementDetailStatus = ({ reimbursement }: { reimbursement: Reimbursement }) => {
  const t = useTexts();
  switch (reimbursement.status) {
    case "WAITING_FOR_APPROVAL":
      return (
        <ReimbursementDetailStatusBox
          icon="UndoOutline"
          iconClassName="text-neutral-dark"
          bgColor="grey-light"
          titleElement={<Text className="text-neutral-dark">{t("WaitingForApproval")}</Text>}
        />
      );
    case "REJECTED":
      return <Rejected {...reimbursement} />;
    // No payout exists yet, so the second box asks for the viewer's bank account to tell what is
    // missing.
    case "APPROVED":
      return (
        <div className="flex flex-col gap-2">
          <Approved {...reimbursement} />
          <AwaitingPayout />
        </div>
      );
    case "PAY_OUT_CREATED":
      return (
        <div className="flex flex-col gap-2">
          <Approved {...reimbursement} />
          <ReimbursementDetailStatusBox
            icon="UndoOutline"
            iconClassName="text-neutral-dark"
            bgColor="grey-light"
            titleElement={<Text className="text-neutral-dark">{t("ReimbursementPending")}</Text>}
          />
        </div>
      );
    // A failed payment doesn't undo the approval, so the green box stays above the red one.
    case "PAY_OUT_FAILED":
      return (
        <div className="flex flex-col gap-2">
          <Approved {...reimbursement} />
          <ReimbursementDetailStatusBox
            icon="UndoOutline"
            iconClassName="text-error"
            bgColor="red-light"
            titleElement={
              <Text className="text-error">
                <strong>{t("PayOutFailed")}</strong> {t("contactPlenvo")}
              </Text>
            }
          />
        </div>
      );
    case "PAY_OUT_SUCCEEDED":
      return <PaidOut {...reimbursement} />;
    // A status without a case of its own draws nothing instead of breaking the page around it.
    default:
      return null;
  }
};
