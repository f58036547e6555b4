/*
 * Keeps the builder's cards as local state and reports them upwards as one joined tree. The stored
 * tree is split once, on mounting; edits, additions and removals then replace the entries, and an
 * effect on these emits the result. The accordion is controlled from here, so that an added card
 * opens by itself and the parent's focus call can open the one that can't be read.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from "react";
import { flushSync } from "react-dom";
import { Accordion } from "../../../ui/controls/Accordion";
import type {
  UserSegmentBaseCriteria,
  UserSegmentAndCriteria,
} from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";
import { isReadable } from "../user-segment-record/readableCriteria";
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
  /**
   * Has to hold a definition for the field of each stored criterion, or the split throws during
   * the first render.
   */
  criteriaDefinitions: readonly UserSegmentCriteriaDefinitionFragment[];
  onChange: (value: UserSegmentAndCriteria) => void;
  ref: Ref<Pick<HTMLElement, "focus">>;
}

const UserSegmentCriteriaList = ({
  value,
  criteriaDefinitions,
  onChange,
  ref,
}: UserSegmentCriteriaListProps) => {
  // The initialiser runs on mounting only. A later value reaches the cards through a new key from
  // the parent, which mounts another list.
  const [entries, setEntries] = useState(() => splitSegmentCriteria(value, criteriaDefinitions));
  const [openId, setOpenId] = useState("");
  const [addedId, setAddedId] = useState("");

  // An effect event calls the latest onChange without making it a dependency; as one, a parent
  // that passes a new function on each render would set the effect off each time.
  const emit = useEffectEvent((current: CriteriaEntry[]) => onChange(joinSegmentCriteria(current)));
  // Runs on mounting too, so the parent gets the joined tree before any edit. Cards without a
  // value are skipped by the join: of three cards with one still empty, two criteria are emitted.
  useEffect(() => emit(entries), [entries]);

  const cards = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    focus: () => {
      const unread = entries.find(({ value: node }) => !isReadable(node));
      // Flushed at once, because the next line looks for the input in the DOM; a batched update
      // would not have opened the card by then.
      flushSync(() => setOpenId(unread?.definition.id ?? ""));
      cards.current?.querySelector<HTMLElement>("[data-unread] input")?.focus();
    },
  }));

  const change = (id: string, node: UserSegmentBaseCriteria | undefined) => {
    // Without this check the map below would match nothing and drop the edit silently.
    if (!entries.some(({ definition }) => definition.id === id))
      throw new Error("Criteria not found");
    setEntries(
      entries.map((entry) => (entry.definition.id === id ? { ...entry, value: node } : entry)),
    );
  };

  return (
    <div ref={cards} className="flex flex-col gap-3">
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
          // The card appears at once, but the emitted tree gains nothing until its editor gives a
          // value. The field must not be in use yet, as removal goes by field and would take both
          // cards; the picker disables the used definitions.
          setEntries([...entries, { field: definition.field, definition, value: undefined }]);
          setOpenId(definition.id);
          // Stays on this id after the card has opened, and marks the one whose header takes the
          // focus when it appears.
          setAddedId(definition.id);
        }}
      />
    </div>
  );
};
export default UserSegmentCriteriaList;
