/*
 * Shows the environment and, inside the phone app, the version and build of the installed
 * application. These come asynchronously after mounting, so their block appears only once they are
 * there. A button throws an error on demand.
 */
import { useState } from "react";
import { getApplicationInformation } from "../../core/platform/applicationInformation";
import { isMobileNative } from "../../core/platform/isMobileNative";
import { env } from "../../core/settings/env";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { Button } from "../../ui/controls/Button";
import { Text } from "../../ui/text/Text";

/**
 * Thrown from a click handler, not while rendering, so React's error boundaries don't catch it and
 * it surfaces as an uncaught error.
 */
const throwTestError = () => {
  throw new Error("Test Error");
};

/** For the support, in English. */
export const DiagnosticsPanel = () => {
  const [application, setApplication] = useState<{ version: string; build: string }>();
  useMountEffect(() => {
    // In a browser nothing is asked. A failure is only logged, and the rest of the panel stays
    // usable.
    if (isMobileNative())
      getApplicationInformation().then(setApplication, (error: unknown) =>
        console.warn("Unknown phone app:", error),
      );
  });
  return (
    <div lang="en" className="mt-3 flex flex-col items-center gap-2">
      {application && (
        <div>
          <Text bold>mobile</Text>
          <Text>Version: {application.version}</Text>
          <Text>Build: {application.build}</Text>
        </div>
      )}
      <Text>REACT_APP_ENV: {env.APP_ENV}</Text>
      <Button variant="stroke" color="danger" size="small" onClick={throwTestError}>
        Throw exception
      </Button>
    </div>
  );
};
