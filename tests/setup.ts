import { testSettings } from "./testSettings";

// The local backend's tests run without a page.
if (typeof document !== "undefined") {
  const settings = document.createElement("script");
  settings.type = "application/json";
  settings.id = "settings";
  settings.textContent = JSON.stringify(testSettings);
  document.head.append(settings);
}
