import { testSettings } from "./testSettings";

const settings = document.createElement("script");
settings.type = "application/json";
settings.id = "settings";
settings.textContent = JSON.stringify(testSettings);
document.head.append(settings);
