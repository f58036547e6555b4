import { Activity, Suspense, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import type { UserStatus } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import type { GroupControl } from "../../../ui/forms/binding";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { criteriaOf } from "../audience/audienceCriteria";
import type { CohortMode, CohortUserValue } from "../audience/cohortUserValue";
import type { AudienceFilter } from "../audience/criterion";
import type { CohortCriteria, CohortCriteriaOptions } from "./cohortCriteria";
import { CohortModeSelector } from "./CohortModeSelector";

// Most audiences are everyone: what chooses among people comes when it is asked for.
const CohortCriteriaGrid = patientLazy(() => import("./CohortCriteriaGrid"));
const CohortManualSelector = patientLazy(
  () => import("../manual-user-selection/CohortManualSelector"),
);

export interface CohortUserProps extends GroupControl<CohortUserValue> {
  modes?: readonly CohortMode[];
  /** The filter that will hold the audience: only its criteria are offered. */
  storedIn?: AudienceFilter;
  options?: CohortCriteriaOptions;
  /** Whom the selection by hand lists. */
  statusFilter?: readonly UserStatus[];
  hiddenProofFileTypesCriterias?: readonly string[];
}

const everyone: CohortUserValue = { mode: "ALL", isExclusionMode: false };

/** Chooses who receives something: everyone, people by criteria, or people by hand. */
export const CohortUser = ({
  ref,
  value: given,
  onChange,
  onBlur: _onBlur,
  modes,
  storedIn = "people",
  options,
  disabled = false,
  statusFilter,
  hiddenProofFileTypesCriterias,
  className,
  ...group
}: CohortUserProps) => {
  const { featureConfig } = useSelectedCompany();
  const [own, setOwn] = useState(everyone);
  const value = given ?? own;
  const change = (changes: Partial<CohortUserValue>) => {
    const changed = { ...value, ...changes };
    setOwn(changed);
    onChange?.(changed);
  };

  // They stay behind the other ways of choosing, with what can't be read as it was typed.
  const isFiltered = value.mode === "FILTER";
  const [wasFiltered, setWasFiltered] = useState(isFiltered);
  if (isFiltered && !wasFiltered) setWasFiltered(true);

  const isOffered = (name: CohortCriteria) =>
    (name !== "proofFiles" || Boolean(featureConfig?.proofFilesConfig?.isEnabled)) &&
    (name !== "subsidiary" || !value.companyId);

  return (
    <div
      ref={ref}
      role="group"
      tabIndex={-1}
      // A form brings the focus here when a criterion is wrong.
      className={cn(
        "@container flex w-full min-w-0 flex-col gap-3 rounded-xl border border-neutral-lighter bg-white p-2 sm:p-3",
        className,
      )}
      {...group}
    >
      <Suspense fallback={<Skeleton className="h-12 w-full rounded-xl" />}>
        <CohortModeSelector
          activeMode={value.mode}
          onModeChange={(mode) => change({ mode })}
          modes={modes}
          disabled={disabled}
        />
        <Suspense fallback={<Skeleton className="h-64 w-full rounded-lg" />}>
          {wasFiltered && (
            <Activity mode={isFiltered ? "visible" : "hidden"}>
              <CohortCriteriaGrid
                criterias={criteriaOf(storedIn).filter(isOffered)}
                value={value.filters}
                onChange={(name, changed) =>
                  change({ filters: { ...value.filters, [name]: changed } })
                }
                unknown={value.unknown ?? []}
                onUnknownChange={(unknown) => change({ unknown })}
                options={options}
                hiddenProofFileTypes={hiddenProofFileTypesCriterias}
              />
            </Activity>
          )}
          {value.mode === "SELECT" && (
            <CohortManualSelector
              // Other people are offered: nobody of the last list may stay in sight.
              key={JSON.stringify(value.additionalFilters)}
              value={value.userIds ?? []}
              isExclusionMode={value.isExclusionMode ?? false}
              companyId={value.companyId}
              additionalFilters={value.additionalFilters ?? {}}
              statusFilter={statusFilter}
              onChange={(userIds) => change({ userIds })}
              onModeChange={(mode, isExclusionMode) =>
                change({ mode, isExclusionMode, userIds: [] })
              }
            />
          )}
        </Suspense>
      </Suspense>
    </div>
  );
};
