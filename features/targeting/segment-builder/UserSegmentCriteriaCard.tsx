/*
 * Draws one criterion as an accordion item: a header with its label and a summary, a button that
 * removes it, and the editor below. It keeps no state of its own; value and edits pass between the
 * parent's list and the editor. The definition's id is the item's value in the accordion, which is
 * how the list decides which card is open.
 */
import { useTranslation } from "react-i18next";
import { Accordion } from "../../../ui/controls/Accordion";
import { IconButton } from "../../../ui/controls/IconButton";
import { takeFocus } from "../../../ui/takeFocus";
import { Text } from "../../../ui/text/Text";
import type { CriteriaEditorProps } from "../criteria-value-editors/criteriaEditorProps";
import { UserSegmentCriteriaEditor } from "../criteria-value-editors/UserSegmentCriteriaEditor";
import { criteriaToText } from "../user-segment-record/criteriaToText";
import { isReadable } from "../user-segment-record/readableCriteria";

/**
 * Both are handed on to the editor untouched, so they take its types.
 */
interface UserSegmentCriteriaCardProps extends Pick<CriteriaEditorProps, "value" | "onChange"> {
  criteriaDefinition: CriteriaEditorProps["criteria"];
  /**
   * Takes away the whole card and not just its value: the list filters the entry out.
   */
  onReset: () => void;
  /** The person has just added it. */
  isNew?: boolean;
}

/** One criterion: what it asks for in words, and its editor once it is opened. */
export const UserSegmentCriteriaCard = ({
  criteriaDefinition,
  value,
  onChange,
  onReset,
  isNew = false,
}: UserSegmentCriteriaCardProps) => {
  const { t } = useTranslation("userSegment");
  // Bound to the group of criteria texts, since criteriaToText is handed this translator and not
  // the general one.
  const { t: inWords } = useTranslation("userSegment", { keyPrefix: "criterias" });
  const { id, label } = criteriaDefinition;
  // The summary is left out while there is no value or it can't be read, so the label then stands
  // alone. The remove button is a sibling of the header: inside the trigger it would be a button
  // within a button, and a press would toggle the card too. An editor whose value isn't readable
  // stays mounted in a closed card, so state that it holds itself outlasts the closing.
  return (
    <Accordion.Item
      value={id}
      className="rounded-lg border border-neutral-light py-1 first:pt-1 last:border-b md:border-b"
    >
      <div className="flex items-center gap-1 pr-1">
        <Accordion.Header className="min-w-0 flex-1">
          <Accordion.Trigger
            ref={isNew ? takeFocus : undefined}
            className="min-h-11 w-full flex-row-reverse justify-end px-3"
            subClassName="flex min-w-0 flex-1 flex-wrap items-baseline gap-x-2"
          >
            <span>{label}</span>
            {value && isReadable(value) && (
              <Text
                as="span"
                type="caption"
                className="min-w-0 font-normal wrap-anywhere text-neutral-dark"
              >
                {criteriaToText(value, criteriaDefinition, inWords)}
              </Text>
            )}
          </Accordion.Trigger>
        </Accordion.Header>
        <IconButton
          icon="TrashOutline"
          size="small"
          color="danger"
          label={t("userSegmentBuilder.ctas.removeCriteria", { label })}
          onClick={onReset}
        />
      </div>
      <Accordion.Content keepMounted={!isReadable(value)}>
        <div className="px-2 pt-1 pb-2">
          <UserSegmentCriteriaEditor
            criteria={criteriaDefinition}
            value={value}
            onChange={onChange}
          />
        </div>
      </Accordion.Content>
    </Accordion.Item>
  );
};
