/**
 * Caps the length of an allowance's name at 40.
 */
export const subventionNameMaxLength = 40;
