import { useEffect } from "react";
import { customerMessaging, installCustomerMessaging } from "../../core/services/customerMessaging";
import type { Viewer } from "../../frame/session/routerContext";

const toSeconds = (date: Date | null | undefined) => date && Math.floor(date.getTime() / 1000);

const toMessagingRecord = ({ company, preferences, ...viewer }: Viewer) => {
  const newsletters = preferences?.properties?.newsletters;
  return {
    id: viewer.id,
    email: viewer.email,
    created_at: toSeconds(viewer.createdAt),
    updated_at: toSeconds(viewer.updatedAt),
    lang: preferences?.properties?.language ?? "fr",
    first_name: viewer.firstName,
    last_name: viewer.lastName,
    company_id: company?.id,
    company_name: company?.name,
    company_role: company?.viewerIsAdmin ? "ADMIN" : "MEMBER",
    company_persona: company?.persona,
    company_city: company?.address?.city,
    company_province: company?.address?.province,
    // No choice yet counts as no; without any record there is nothing to refuse.
    unsubscribed: newsletters ? !newsletters.global : false,
  };
};

export const CustomerIOIdentify = ({ viewer }: { viewer: Viewer }) => {
  useEffect(() => {
    installCustomerMessaging();
    customerMessaging()?.identify(toMessagingRecord(viewer));
  }, [viewer]);
  return null;
};
