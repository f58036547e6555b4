import i18next from "i18next";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { showApiError } from "../../../core/errors/showApiError";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";

/**
 * Tells why an allowance wasn't saved. One that another administrator has validated or deleted
 * meanwhile can never be: the person is led to what has become of it.
 */
export const useFunnelFailure = (subventionId: string | undefined, tell = showApiError) => {
  const navigate = useNavigate();
  return (error: unknown) => {
    if (subventionId && hasErrorCode(error, "subvention/already-validated")) {
      toast.info(i18next.t("SubventionFunnel.alreadyValidated"));
      void navigate({
        to: "/admin/subventions/detail/$subventionId",
        params: { subventionId },
        replace: true,
      });
    } else if (hasErrorCode(error, "subvention/not-found")) {
      toast.error(i18next.t("errors:router.subventionDetails.notFound"));
      void navigate({ to: "/admin/subventions/list", replace: true });
    } else tell(error);
  };
};
