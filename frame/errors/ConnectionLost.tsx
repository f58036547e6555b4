import { useRouter } from "@tanstack/react-router";
import { cn } from "../../ui/cn";
import { QueryError } from "../../ui/feedback/QueryError";
import { useEnterApplication } from "../session/useEnterApplication";
import { ConnectionError } from "./ConnectionError";
import { isMissingPart } from "./useMissingPart";

/** In place of a screen that the network kept away. Tries again where one is: nobody is sent off. */
export const ConnectionLost = ({ error }: { error: unknown }) => {
  const router = useRouter();
  const enterApplication = useEnterApplication();

  const retry = async () => {
    // Without a network, a reload would lose the page as well.
    await fetch("/", { method: "HEAD", cache: "no-store" });
    if (isMissingPart(error)) return window.location.reload();
    if (error instanceof ConnectionError) await enterApplication();
    return router.invalidate();
  };

  return (
    <div className={cn("flex flex-1", error instanceof ConnectionError && "fixed inset-0")}>
      <QueryError as="h1" onRetry={retry} className="m-auto" />
    </div>
  );
};
