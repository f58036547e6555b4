import type { DeltaDocument } from "../../../ui/delta/delta";
import type { PictureValue } from "../../../ui/uploads/PictureSelect";
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";

export interface GatheringInformationsValues {
  name: string;
  description: DeltaDocument;
  attachments?: UploadItem[] | null;
  cover: PictureValue;
  /** Over the whole event; none for no limit. */
  maxTicketCount?: number | null;
  needContactInformation?: boolean | null;
}

export interface GatheringAccessFormValues {
  cohort: CohortUserValue;
  /** Whoever comes to meet the criteria later isn't invited. */
  frozen?: boolean;
  /** Criteria that nobody has touched go back as they are stored. */
  storedFilter?: Record<string, unknown> | null | undefined;
}

export interface GatheringSessionsValues {
  sessions: GatheringSessionFormValues[];
  maxSessionPerUserCount?: number | null;
}

export interface GatheringCommunicationValues {
  highlighted: boolean;
  registrationStartMail?: Date | null;
  registrationEndMail?: Date | null;
}

/** A whole event while it is created, a member for each step. */
export interface GatheringEditFormValues {
  informations: GatheringInformationsValues;
  access: GatheringAccessFormValues;
  sessions: GatheringSessionsValues;
  communication: GatheringCommunicationValues;
}
