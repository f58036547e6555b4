import { leaveForGood } from "../links/leaveForGood";
import { forgetPerson } from "../session/forgetPerson";

/** The session has ended by itself: as little stays behind as after signing out. */
export const endSession = () => {
  void forgetPerson();
  leaveForGood("/auth/login");
};
