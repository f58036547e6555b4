/*
 * Watches test modules as they end and prints one hint for a module if its own errors, or those of
 * its failed tests, show that a browser global was missing.
 */
import type { Reporter, TestModule } from "vitest/node";

const isMissingPage = ({ message }: { message: string }) =>
  /^(document|window|localStorage|sessionStorage|navigator|DOMParser|\w+Element) is not defined|no window object/.test(
    message,
  );

/** Tells what to do where a test needs a page and has none. */
export default class PageHint implements Reporter {
  onTestModuleEnd(module: TestModule) {
    const failures = [...module.children.allTests("failed")].flatMap(
      (test) => test.result().errors ?? [],
    );
    if ([...module.errors(), ...failures].some(isMissingPage))
      console.error(
        `${module.relativeModuleId} needs a page: make "// @vitest-environment happy-dom" its first line.`,
      );
  }
}
