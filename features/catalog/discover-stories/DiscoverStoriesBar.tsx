import { env } from "../../../core/settings/env";
import { serviceKey } from "../../../core/settings/serviceKey";
import { StoriesStrip } from "./StoriesStrip";
import { useUserLanguage } from "./useUserLanguage";

/** The stories of the hosted service, in the viewer's language; nothing without that service. */
export const DiscoverStoriesBar = () => {
  const { language, loading } = useUserLanguage();
  const token = serviceKey(env.APP_STORYLY_TOKEN);
  return token ? <StoriesStrip token={token} language={loading ? undefined : language} /> : null;
};
