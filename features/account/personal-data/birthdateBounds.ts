/** In years. */
export const userDataMinimumAge = 16;

/** Days of birth that a calendar offers. */
export const birthdateDateBounds = { min: new Date(1900, 0, 1), max: new Date() };
