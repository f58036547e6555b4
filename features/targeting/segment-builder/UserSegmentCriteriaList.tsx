import { useEffect, useEffectEvent, useState } from "react";
import { Accordion } from "../../../ui/controls/Accordion";
import type {
  UserSegmentBaseCriteria,
  UserSegmentAndCriteria,
} from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";
import { AddCriteria } from "./AddCriteria";
import {
  joinSegmentCriteria,
  splitSegmentCriteria,
  type CriteriaEntry,
} from "./splitSegmentCriteria";
import { UserSegmentCriteriaCard } from "./UserSegmentCriteriaCard";

interface UserSegmentCriteriaListProps {
  /** Read when the list is first shown: from then on the list knows its cards, also the empty ones. */
  value: UserSegmentAndCriteria;
  criteriaDefinitions: readonly UserSegmentCriteriaDefinitionFragment[];
  onChange: (value: UserSegmentAndCriteria) => void;
}

const UserSegmentCriteriaList = ({
  value,
  criteriaDefinitions,
  onChange,
}: UserSegmentCriteriaListProps) => {
  const [entries, setEntries] = useState(() => splitSegmentCriteria(value, criteriaDefinitions));
  const [openId, setOpenId] = useState("");
  const [addedId, setAddedId] = useState("");

  const emit = useEffectEvent((current: CriteriaEntry[]) => onChange(joinSegmentCriteria(current)));
  useEffect(() => emit(entries), [entries]);

  const change = (id: string, node: UserSegmentBaseCriteria | undefined) => {
    if (!entries.some(({ definition }) => definition.id === id))
      throw new Error("Criteria not found");
    setEntries(
      entries.map((entry) => (entry.definition.id === id ? { ...entry, value: node } : entry)),
    );
  };

  return (
    <div className="flex flex-col gap-3">
      {entries.length > 0 && (
        <Accordion
          type="single"
          collapsible
          value={openId}
          onValueChange={setOpenId}
          className="flex flex-col gap-3"
        >
          {entries.map(({ field, definition, value: node }) => (
            <UserSegmentCriteriaCard
              key={`${field} ${definition.type}`}
              criteriaDefinition={definition}
              value={node}
              isNew={definition.id === addedId}
              onChange={(changed) => change(definition.id, changed)}
              onReset={() => setEntries(entries.filter((entry) => entry.field !== field))}
            />
          ))}
        </Accordion>
      )}
      <AddCriteria
        definitions={criteriaDefinitions}
        usedIds={entries.map(({ definition }) => definition.id)}
        onAdd={(definition) => {
          setEntries([...entries, { field: definition.field, definition, value: undefined }]);
          setOpenId(definition.id);
          setAddedId(definition.id);
        }}
      />
    </div>
  );
};
export default UserSegmentCriteriaList;
