/*
 * Switches a segment between all people, criteria and a manual choice, and shows the list of
 * criteria for the second. The definitions that the list needs come from a query on the selected
 * company; a loading text or an error stands in until they are there. The value belongs to the
 * parent and each change goes up through onChange. A snapshot of the criteria last written here
 * tells the builder's own changes from those made outside, which mount the list anew.
 */
import { Activity, Suspense, useState, type Ref } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import { snapshotOf } from "../../../core/values/isSame";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Divider } from "../../../ui/controls/Divider";
import { Loader } from "../../../ui/controls/Loader";
import { ToggleGroup } from "../../../ui/controls/ToggleGroup";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { readableCriteria } from "../user-segment-record/readableCriteria";
import type { UserSegmentAndCriteria } from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import { useUserSegmentBuilderCompanyCriteriasQuery } from "./UserSegmentBuilder.generated";

interface UserSegmentBuilderProps {
  value: UserSegmentSelectionValue;
  onChange: (value: UserSegmentSelectionValue) => void;
  /** Takes the focus when a criterion can't be read. */
  criteriaRef: Ref<Pick<HTMLElement, "focus">>;
}

const UserSegmentCriteriaList = patientLazy(() => import("./UserSegmentCriteriaList"));
/**
 * Stands in for a value without criteria, so that the list has a tree to split; this one gives no
 * cards.
 */
const noCriteria: UserSegmentAndCriteria = { type: "and", criterias: [] };

/** Chooses how a segment finds its people and, by criteria, which these are. */
export const UserSegmentBuilder = ({ value, onChange, criteriaRef }: UserSegmentBuilderProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentBuilder" });
  const company = useSelectedCompany();
  const { data, loading, error, refetch } = useUserSegmentBuilderCompanyCriteriasQuery({
    variables: { companyId: company.id },
  });
  const { selectionType, criteria } = value;

  // The list keeps cards of its own: it starts anew when the value becomes another one than it wrote.
  const [known, setKnown] = useState({ text: snapshotOf(criteria), version: 0 });
  const text = snapshotOf(criteria);
  // Set while rendering, so React renders again before the children see the old version. Example:
  // the snapshot is A at version 0 and the form is reset to B; the texts differ, the version
  // becomes 1, and the new key below mounts a list that splits B. The next pass finds equal texts
  // and stops.
  if (text !== known.text) setKnown({ text, version: known.version + 1 });
  // It stays behind the other ways of choosing, with what can't be read as it was typed.
  const isShown = selectionType === "CRITERIA";
  const [wasShown, setWasShown] = useState(isShown);
  // Never set back: the list isn't mounted before criteria are first chosen, and is hidden rather
  // than unmounted afterwards, which keeps the state of its cards.
  if (isShown && !wasShown) setWasShown(true);

  // Only the first load replaces the builder. Doing so on a later one would unmount the list and
  // lose its empty cards.
  if (loading && !data) return <Text>{t("loading")}</Text>;
  if (error) return <QueryError size="small" onRetry={refetch} />;
  return (
    <div className="rounded-xl border border-neutral-light p-3 md:p-4">
      <ToggleGroup
        fluid
        id="user-segment-builder-mode"
        aria-label={t("label")}
        size="medium"
        options={[
          { value: UserSegmentSelectionType.All, label: t("modes.all") },
          { value: UserSegmentSelectionType.Criteria, label: t("modes.criteria") },
          { value: UserSegmentSelectionType.Manual, label: t("modes.manual") },
        ]}
        value={selectionType}
        onChange={(type) => {
          // What can't be read would be refused out of sight.
          const kept = criteria && readableCriteria(criteria);
          // Recorded together with the onChange below and with the version as it was: the reduced
          // criteria then come back as a known text, and the hidden list keeps its cards.
          setKnown({ ...known, text: snapshotOf(kept) });
          onChange({
            ...value,
            selectionType: type as UserSegmentSelectionType,
            criteria: kept,
          });
        }}
      />
      {wasShown && (
        <Activity mode={isShown ? "visible" : "hidden"}>
          <Suspense fallback={<Loader size="medium" className="mx-auto mt-6 mb-2" />}>
            <Divider top={4} bottom={4} />
            <UserSegmentCriteriaList
              key={known.version}
              ref={criteriaRef}
              value={criteria ?? noCriteria}
              criteriaDefinitions={data?.company?.criteriaDefinitions ?? []}
              onChange={(root) => {
                // Without this, an edit made in the list would look like a change from outside and
                // remount it in the middle of typing.
                setKnown({ ...known, text: snapshotOf(root) });
                // Activity drops effects while hidden and runs them again when shown, so on return
                // the list emits its cards anew, and what the change of mode left out is part of
                // the value again.
                onChange({ ...value, selectionType: "CRITERIA", criteria: root });
              }}
            />
          </Suspense>
        </Activity>
      )}
    </div>
  );
};
