import { testSettings } from "./testSettings";

// Tests that ask for a page get the one that the application expects.
if (typeof document !== "undefined") {
  const settings = document.createElement("script");
  settings.type = "application/json";
  settings.id = "settings";
  settings.textContent = JSON.stringify(testSettings);
  document.head.append(settings);

  const { configure } = await import("@testing-library/dom");
  configure({ asyncUtilTimeout: 20_000 });

  // Screens show the names of their texts, unless a test brings its own.
  const [{ default: i18next }, { initReactI18next }] = await Promise.all([
    import("i18next"),
    import("react-i18next"),
  ]);
  await i18next.createInstance().use(initReactI18next).init({ lng: "en", resources: {} });
}
