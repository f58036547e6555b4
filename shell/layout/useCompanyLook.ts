import { useEffect, useLayoutEffect } from "react";
import { supportChat } from "../../core/services/supportChat";
import { setThemePrimaryColor } from "../../ui/theme/setThemePrimaryColor";
import type { ViewerCompany } from "../../frame/session/routerContext";

const loadCompanyFont = async (url: string) => {
  try {
    const font = await new FontFace("CompanyFont", `url(${JSON.stringify(url)})`).load();
    document.fonts.add(font);
    document.body.classList.add("company-custom-font");
  } catch (error) {
    console.error("Failed to load the font:", error);
  }
};

/** Gives everything the company's colour, and its own texts the company's font. */
export const useCompanyLook = ({ featureConfig }: ViewerCompany) => {
  const color = featureConfig?.identityCustomisation?.colorPrimary ?? undefined;
  const fontUrl = featureConfig?.identityCustomisation?.fontUrl;

  // Before anything shows, or the screen would flash in the default colour.
  useLayoutEffect(() => setThemePrimaryColor(color), [color]);

  useEffect(() => {
    supportChat.send("update", { action_color: color, background_color: color });
  }, [color]);

  useEffect(() => {
    if (fontUrl) void loadCompanyFont(fontUrl);
  }, [fontUrl]);
};
