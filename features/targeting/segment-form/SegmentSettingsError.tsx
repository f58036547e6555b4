/*
 * Chooses what stands in for the settings after an error: UnknownCriteriaError, thrown when a
 * stored tree is split into cards, gets an explanation of its own, and other errors go on to
 * ScreenError with their props.
 */
import type { ErrorComponentProps } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { ScreenError } from "../../../frame/errors/ScreenError";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { UnknownCriteriaError } from "../segment-builder/UnknownCriteriaError";

/**
 * Offers a new segment and no retry, which would throw again for as long as the definition is
 * absent.
 */
const UnknownCriteria = () => {
  const { t } = useTranslation("userSegment", { keyPrefix: "segmentSettingsError" });
  return (
    <EmptyState
      title={t("title")}
      message={t("message")}
      action={<ButtonLink to="/admin/segments/create">{t("create")}</ButtonLink>}
    />
  );
};

/** In place of the settings; a segment that can't be edited any more says why. */
export const SegmentSettingsError = (props: ErrorComponentProps) =>
  props.error instanceof UnknownCriteriaError ? <UnknownCriteria /> : <ScreenError {...props} />;
