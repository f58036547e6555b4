/*
 * Sends form values through the schema and then through the conversion, and checks which sessions
 * are left in the request.
 */
import { expect, test } from "vitest";
import {
  participationsFilterSchema,
  toRegistrationFilter,
  type ParticipationsFilterValues,
} from "./participationsFilterSchema";

// The schema has to come first: it drops the sessions, while toRegistrationFilter alone would keep
// them for INVITED.
test.each<[ParticipationsFilterValues, object | undefined]>([
  [{ registration: null, sessions: ["a"] }, undefined],
  [{ registration: "INVITED", sessions: ["a"] }, { registrationStatus: "INVITED" }],
  [{ registration: "REGISTERED", sessions: [] }, { registrationStatus: "REGISTERED" }],
  [
    { registration: "REGISTERED", sessions: ["a"] },
    { registrationStatus: "REGISTERED", registeredSessionIds: ["a"] },
  ],
])("sessions only narrow down those who take part: %j", (values, filter) =>
  expect(toRegistrationFilter(participationsFilterSchema.parse(values))).toEqual(filter),
);
