import { Navigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useMountEffect } from "../../../core/timing/useMountEffect";

export const SubventionDetailNotFound = () => {
  const { t } = useTranslation("errors");
  useMountEffect(() =>
    toast.error(t("router.subventionDetails.notFound"), { id: "subvention-not-found" }),
  );
  return <Navigate to="/admin/subventions/list" replace ignoreBlocker />;
};
