import { useEffect } from "react";
import { useUserModeContext } from "../../core/graphql/UserModeContext";
import { askSatisfaction } from "../../core/services/satisfactionSurvey";
import { env } from "../../core/settings/env";
import { serviceKey } from "../../core/settings/serviceKey";
import type { Viewer } from "../../frame/session/routerContext";

/** Employees and administrators are asked different questions. */
export const SatisfactionSurvey = ({ viewer }: { viewer: Viewer }) => {
  const { isUserMode } = useUserModeContext();
  const writeKey = serviceKey(
    isUserMode ? env.APP_SATISMETER_USER_KEY : env.APP_SATISMETER_ADMIN_KEY,
  );

  useEffect(() => {
    if (!writeKey) return;
    const { id, email, firstName, lastName, company, createdAt, firstLoginAt } = viewer;
    askSatisfaction({
      writeKey,
      userId: id,
      traits: {
        email,
        firstName,
        lastName,
        userIsAdminOfCompany: company?.viewerIsAdmin,
        companyId: company?.id,
        companySlug: company?.slug,
        companyName: company?.name,
        createdAt: createdAt.toISOString(),
        firstLoginAt: firstLoginAt?.toISOString(),
      },
    });
  }, [writeKey, viewer]);
  return null;
};
