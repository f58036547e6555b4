/** Whether the viewer works in the employee's screens; everything under "/admin" is admin mode. */
export const isUserModePath = (path: string): boolean => !path.startsWith("/admin");

export interface UserMode {
  isUserMode: boolean;
}

// What the provider last published, for the requests, which stand outside the screens.
let published: UserMode | undefined;

export const publishUserMode = (mode: UserMode | undefined) => {
  published = mode;
};
export const isAdminRequest = (): boolean => !published?.isUserMode;
