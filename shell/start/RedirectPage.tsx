/*
 * Shows a loader while redirectTarget sorts the link into a path of the application or an address
 * elsewhere. Both ways replace the current entry, so going back doesn't run the redirect again.
 */
import { useRouter } from "@tanstack/react-router";
import { useEffect } from "react";
import { backInApp } from "../../core/platform/backInApp";
import { links } from "../../core/settings/links";
import { WindowLoader } from "../../ui/feedback/WindowLoader";
import { redirectTarget } from "./redirectTarget";

/** Goes on to where a link of a mail or a notification leads. */
export const RedirectPage = ({ to }: { to: string | undefined }) => {
  const { history } = useRouter();
  useEffect(() => {
    const target = redirectTarget(to, {
      scheme: links.APP_URL_SCHEME,
      origins: links.APP_REDIRECT_ORIGINS,
    });
    if ("path" in target) history.replace(target.path);
    else {
      window.location.replace(target.address);
      // If the person is back and this page still stands, "/home" takes over from a loader that
      // would never end.
      void backInApp().then((isBack) => isBack && history.replace("/home"));
    }
  }, [to, history]);
  return <WindowLoader />;
};
