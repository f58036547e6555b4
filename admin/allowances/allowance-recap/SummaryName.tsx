/*
 * Shows the name of an allowance and lets it be edited in place. One piece of state, the typed
 * text, decides between title and field. Saving sends the text, puts the renamed allowance into
 * the funnel state and closes the field. The same save is exposed through the ref, so that a
 * caller outside can store a pending name before it goes on. It gives the name that stands, or
 * nothing when the caller should stop.
 */
import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useImperativeHandle, useRef, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { Text } from "../../../ui/text/Text";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { subventionNameMaxLength } from "./subventionNameMaxLength";
import { useSubventionRenameMutation } from "./SummaryName.generated";
import { useCurrentSubvention } from "../funnel-state/useCurrentSubvention";

export interface SummaryNameHandle {
  /** Saves a new name that is typed. Gives the one that stands then; nothing when it wasn't taken. */
  save: () => Promise<string | undefined>;
}

interface SummaryNameProps {
  subvention: SubventionFragment;
  ref: Ref<SummaryNameHandle>;
}

/** The name of an allowance, which can be changed in its place at any time. */
export const SummaryName = ({ subvention, ref }: SummaryNameProps) => {
  const { t } = useTranslation(["translation", "forms", "common"]);
  const { dispatch } = useSubventionFunnelState();
  const [rename, { loading }] = useSubventionRenameMutation();
  const client = useApolloClient();
  const attempt = useAttempt();
  const readAgain = useCurrentSubvention(subvention.id);
  const field = useRef<HTMLTextAreaElement>(null);
  // Undefined means that nobody is editing. An empty string is an open field without text, so the
  // two must not be mixed up.
  const [typed, setTyped] = useState<string>();
  // Falls below 0 once the text is too long: three characters over gives -3, which the hint shows
  // as 3 extra.
  const left = subventionNameMaxLength - (typed ?? "").length;
  // A name made of spaces counts as empty, though a valid one is sent exactly as typed, without
  // trimming.
  const isEmpty = !typed?.trim();
  const isWrong = left < 0 || isEmpty;
  const show = (current: SubventionFragment) =>
    dispatch({ type: "SET_SUBVENTION", subvention: current });

  const save = async () => {
    // With nothing typed or nothing changed, no request is sent. The field closes and the current
    // name is returned, which a caller takes as success.
    if (typed === undefined || typed === subvention.name) {
      setTyped(undefined);
      return subvention.name;
    }
    // The button below is disabled in this case, but a call through the ref still gets here. The
    // focus then leads the person to the field that holds things up.
    if (isWrong) {
      field.current?.focus();
      return undefined;
    }
    try {
      const { data } = await rename({
        variables: { subventionId: subvention.id, input: { name: typed } },
      });
      const renamed = data?.subventionRename?.subvention;
      // An answer without an allowance is treated like a failed request, so the catch below reads
      // the current state again.
      if (!renamed) throw new Error("The allowance was not renamed");
      show(renamed);
      // What was typed meanwhile stays.
      setTyped((now) => (now === typed ? undefined : now));
      return renamed.name;
    } catch (error) {
      matchApiError(error, { default: () => toast.error(i18next.t("errors:default")) });
      // The answer alone may have been lost.
      refetchShown(client, ["SubventionDetail"]);
      // Puts what the server now holds into the funnel state; a failure of this second read is
      // ignored, as the first was already told. The typed text stays. If the rename had in fact
      // gone through, the next save finds it equal to the current name and succeeds without a
      // request.
      await readAgain().then(show, () => undefined);
      return undefined;
    }
  };
  // Without a dependency list the handle is renewed on each render, so that a caller gets the save
  // that knows the latest typed text.
  useImperativeHandle(ref, () => ({ save }));

  if (typed === undefined)
    return (
      <div className="flex items-start gap-2 pr-10">
        <OverlayTitle className="min-w-0 wrap-anywhere">{subvention.name}</OverlayTitle>
        <IconButton
          icon="EditSimpleOutline"
          size="small"
          label={t("SubventionSummary.rename")}
          onClick={() => setTyped(subvention.name)}
        />
      </div>
    );

  // The title stays for screen readers while the field takes its place on screen.
  return (
    <div className="flex flex-col gap-3 pr-10">
      <OverlayTitle className="sr-only">{subvention.name}</OverlayTitle>
      <TextArea
        ref={field}
        // eslint-disable-next-line jsx-a11y/no-autofocus -- the person has just asked to edit it
        autoFocus
        aria-label={t("SubventionSummary.name")}
        value={typed}
        rows={2}
        resizable={false}
        error={isWrong}
        className="heading-3"
        onChange={(event) => setTyped(event.target.value.replaceAll(/[\r\n]+/g, " "))}
        onKeyDown={(event) => {
          // Keeps the name on one line. Pasted breaks are handled on change, where a run of them
          // becomes one space: "A", a line break and "B" give "A B".
          if (event.key === "Enter") event.preventDefault();
          if (event.key !== "Escape") return;
          // The recap stays open.
          event.stopPropagation();
          setTyped(undefined);
        }}
      />
      <div className="flex flex-wrap items-center justify-between gap-3">
        <Text type="caption" className={isWrong ? "text-error" : "text-neutral-medium"}>
          {isEmpty
            ? t("forms:errors.required")
            : left < 0
              ? t("forms:errors.extraCharacters", { count: -left })
              : t("forms:remainingCharacters", { count: left })}
        </Text>
        <div className="flex gap-2">
          <Button
            size="small"
            variant="stroke"
            color="neutral"
            disabled={loading}
            onClick={() => setTyped(undefined)}
          >
            {t("common:buttons.cancel")}
          </Button>
          <Button
            size="small"
            loading={loading}
            disabled={isWrong}
            onClick={() => void attempt(save)}
          >
            {t("common:buttons.register")}
          </Button>
        </div>
      </div>
    </div>
  );
};
