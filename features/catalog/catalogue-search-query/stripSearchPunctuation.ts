export const stripSearchPunctuation = (text: string): string =>
  text.replaceAll(/[~`!@#^&*()={}[\];:<>.,/\\_]/g, "");
