import type { TFunction } from "i18next";
import type { UserKycStatus } from "../../../core/graphql/types.generated";
import type { TagColor } from "../../../ui/controls/Tag";
import type { KitIconName } from "../../../ui/icons/KitIcon";

export interface KycBanner {
  icon: KitIconName;
  type: "danger" | "neutral" | "success";
  title: string;
  label?: string;
}

export interface KycStateValues {
  chip: { color: TagColor; label: string };
  banner?: KycBanner;
}

/** How the state of an identity check is told. */
export const kycStatusDisplay = (
  status: UserKycStatus | null | undefined,
  t: TFunction<"translation", "UserIdConfirmation">,
): KycStateValues => {
  switch (status) {
    case "NONE":
    case "UNKNOWN":
      return { chip: { color: "danger", label: t("chip.toBeCompleted") } };
    case "PENDING":
      return {
        chip: { color: "neutral", label: t("chip.pending") },
        banner: {
          type: "neutral",
          icon: "ClockOutline",
          title: t("banner.pending.title"),
          label: t("banner.pending.label"),
        },
      };
    case "VALIDATED":
      return {
        chip: { color: "success", label: t("chip.validated") },
        banner: {
          type: "success",
          icon: "CheckCircleOutline",
          title: t("banner.validated.title"),
        },
      };
    case "INVALID":
      return {
        chip: { color: "danger", label: t("chip.rejected") },
        banner: { type: "danger", icon: "CrossCircleOutline", title: t("banner.rejected.title") },
      };
    case "REPEALED":
      return {
        chip: { color: "danger", label: t("chip.repealed") },
        banner: {
          type: "danger",
          icon: "CrossCircleOutline",
          title: t("banner.repealed.title"),
          label: t("banner.repealed.label"),
        },
      };
    default:
      return { chip: { color: "danger", label: "" } };
  }
};
