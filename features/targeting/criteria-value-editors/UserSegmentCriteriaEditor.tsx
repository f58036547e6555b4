/*
 * Chooses the editor for one criterion by the `__typename` of its definition. The value and the
 * change callback pass through in the rest props, so this component holds no state and alters
 * nothing on the way. Each editor then turns the stored node into the shape its inputs need, and
 * reports a new node or undefined.
 */
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { UserSegmentCriteriaChildren } from "./UserSegmentCriteriaChildren";
import { UserSegmentCriteriaDynamicSelect } from "./UserSegmentCriteriaDynamicSelect";
import { UserSegmentCriteriaEnum } from "./UserSegmentCriteriaEnum";
import { UserSegmentCriteriaPartner } from "./UserSegmentCriteriaPartner";
import { UserSegmentCriteriaRangeDate } from "./UserSegmentCriteriaRangeDate";
import { UserSegmentCriteriaRangeDuration } from "./UserSegmentCriteriaRangeDuration";
import { UserSegmentCriteriaRangeInt } from "./UserSegmentCriteriaRangeInt";

/** The editor of one criterion; a type that this version doesn't know shows as it came. */
export const UserSegmentCriteriaEditor = ({ criteria, ...props }: CriteriaEditorProps) => {
  // The definition is kept apart from the other props so that each case narrows it to the one type
  // its editor accepts; spread along with the rest, it would keep the whole union.
  switch (criteria.__typename) {
    case "CriteriaDefinitionDynamicSelect":
      return <UserSegmentCriteriaDynamicSelect criteria={criteria} {...props} />;
    case "CriteriaDefinitionEnum":
      return <UserSegmentCriteriaEnum criteria={criteria} {...props} />;
    case "CriteriaDefinitionRangeDate":
      return <UserSegmentCriteriaRangeDate criteria={criteria} {...props} />;
    case "CriteriaDefinitionRangeInt":
      return <UserSegmentCriteriaRangeInt criteria={criteria} {...props} />;
    case "CriteriaDefinitionRangeDuration":
      return <UserSegmentCriteriaRangeDuration criteria={criteria} {...props} />;
    case "CriteriaDefinitionChildren":
      return <UserSegmentCriteriaChildren criteria={criteria} {...props} />;
    case "CriteriaDefinitionPartner":
      return <UserSegmentCriteriaPartner criteria={criteria} {...props} />;
    default:
      return <pre className="overflow-x-auto text-note">{JSON.stringify(criteria, null, 2)}</pre>;
  }
};
