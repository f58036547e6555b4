/** Where links to the list of an event’s people lead. */
export const participationsHeaderId = "GatheringAdminParticipationsHeader";
