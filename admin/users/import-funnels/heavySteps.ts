import { patientLazy } from "../../../core/timing/patientLazy";
import { whenIdle } from "../../../core/timing/whenIdle";

const loadMapping = () => import("../import-fields/FieldsMappingStep");

/** With the audience editor, which only some of the funnels need. */
export const UserEditCohortStep = patientLazy(async () => ({
  default: (await import("./UserEditCohortStep")).UserEditCohortStep,
}));
export const FieldsMappingStep = patientLazy(async () => ({
  default: (await loadMapping()).FieldsMappingStep,
}));

/** While the file is being looked for, so that its columns don't wait. */
export const loadMappingStep = async () => {
  await whenIdle();
  await loadMapping().catch(() => {});
};
