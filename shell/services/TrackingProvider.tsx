import { useEffect, type ReactNode } from "react";
import { useTracking } from "../../core/analytics/useTracking";
import { identifyToMonitoring } from "../../core/services/monitoring";
import { AuthenticatedLayoutContext } from "../../frame/layout/AuthenticatedLayoutContext";
import type { Viewer, ViewerCompany } from "../../frame/session/routerContext";
import { CustomerIOIdentify } from "./CustomerIOIdentify";
import { SatisfactionSurvey } from "./SatisfactionSurvey";
import { SessionRecording } from "./SessionRecording";
import { SupportChatUser } from "./SupportChatUser";

interface TrackingProviderProps {
  viewer: Viewer;
  company: ViewerCompany;
  children: ReactNode;
}

/** Tells the outside services, and every screen below, who is there. */
export const TrackingProvider = ({ viewer, company, children }: TrackingProviderProps) => {
  const { identifyUser } = useTracking();

  useEffect(() => {
    identifyUser({
      company_id: company.id,
      company_name: company.displayName,
      user_id: viewer.id,
      user_creation_date: viewer.createdAt.toISOString(),
      user_type: company.viewerIsAdmin ? "admin" : "user",
    });
    identifyToMonitoring({
      userId: viewer.id,
      email: viewer.email,
      companyId: company.id,
    }).catch((error: unknown) => console.warn("Monitoring not told:", error));
  }, [viewer, company, identifyUser]);

  return (
    <AuthenticatedLayoutContext value={{ viewer, company }}>
      {children}
      <SupportChatUser viewer={viewer} company={company} />
      <CustomerIOIdentify viewer={viewer} />
      <SatisfactionSurvey viewer={viewer} />
      <SessionRecording viewer={viewer} />
    </AuthenticatedLayoutContext>
  );
};
