/**
 * Colours go by position; the length also limits the listed schemas.
 */
export const categoryColors = ["#02A498", "#D4FA3E", "#B0DDE3", "#41D9BD", "#8DBCF2"] as const;
export const customColor = "#83869A";
