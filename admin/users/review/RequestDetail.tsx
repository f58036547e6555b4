/*
 * Shows one request in full: its outcome, a list of labelled fields, links to its files and the
 * decisions that are still open. The caller prepares the labels and values, so the same layout can
 * serve different kinds of request. The props for the decisions are not read one by one but
 * gathered and passed on to `RequestDecisionButtons`.
 */
import type { ReactNode } from "react";
import { safeFileUrl } from "../../../core/links/safeUrl";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { RequestDecisionButtons, type RequestDecisionButtonsProps } from "./RequestDecisionButtons";
import type { RequestFile } from "./requestFile";
import { RequestOutcome, type RequestOutcomeProps } from "./RequestOutcome";

/**
 * Both parents declare `texts` with different keys, so it is left out of each and joined again
 * below.
 */
interface RequestDetailProps
  extends Omit<RequestDecisionButtonsProps, "texts">, Omit<RequestOutcomeProps, "texts"> {
  /**
   * One object that satisfies both children, which each receive it whole.
   */
  texts: RequestDecisionButtonsProps["texts"] & RequestOutcomeProps["texts"];
  /**
   * `key` identifies the row for React, since a label may be any node and cannot serve for that.
   * Line breaks within a value are kept on screen.
   */
  fields: readonly { key: string; label: ReactNode; value: ReactNode }[];
  filesLabel: string;
  /**
   * With an empty list the whole row goes, label included. Otherwise each file becomes a link that
   * opens in a new tab, its address passed through `safeFileUrl` and a long name cut short.
   */
  files: readonly RequestFile[];
}

/** What an employee has declared, beside the documents that prove it. */
export const RequestDetail = ({
  texts,
  outcome,
  reason,
  fields,
  filesLabel,
  files,
  ...decisions
}: RequestDetailProps) => (
  <div className="flex max-w-3xl flex-col gap-4">
    <RequestOutcome texts={texts} outcome={outcome} reason={reason} />
    <dl className="divide-y divide-neutral-lighter">
      {fields.map(({ key, label, value }) => (
        <div key={key} className="grid grid-cols-2 gap-4 py-2.5">
          <Text as="dt" className="text-neutral-medium">
            {label}
          </Text>
          <Text as="dd" semibold className="wrap-anywhere whitespace-pre-line">
            {value}
          </Text>
        </div>
      ))}
      {files.length > 0 && (
        <div className="grid grid-cols-2 gap-4 py-2.5">
          <Text as="dt" className="text-neutral-medium">
            {filesLabel}
          </Text>
          <dd className="flex min-w-0 flex-col items-start gap-2">
            {files.map(({ id, url, originalName }) => (
              <ButtonAnchor
                key={id}
                variant="stroke"
                color="neutral"
                size="small"
                iconLeft="DocOutline"
                href={safeFileUrl(url)}
                target="_blank"
                rel="noopener noreferrer"
                className="max-w-full"
              >
                <span className="block max-w-48 truncate">{originalName}</span>
              </ButtonAnchor>
            ))}
          </dd>
        </div>
      )}
    </dl>
    {(decisions.canApprove || decisions.canReject) && (
      <RequestDecisionButtons texts={texts} {...decisions} />
    )}
  </div>
);
