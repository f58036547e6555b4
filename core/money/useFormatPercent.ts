import { useCallback } from "react";
import { useTranslation } from "react-i18next";
import { formatPercent } from "./numberFormat";

export const useFormatPercent = () => {
  const { language } = useTranslation().i18n;
  return useCallback((percent: number) => formatPercent(percent, language), [language]);
};
