/*
 * Stores a new member and announces the result. The values are split into identity, which goes
 * under the user, and employment, which goes beside it, in the same shape for creating and
 * correcting. The draft holds one function for each of the two; after either outcome the lists on
 * show are fetched again, and a success is tracked and told with a link to the member's page.
 */
import { useApolloClient } from "@apollo/client/react";
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { parseDate } from "../../../core/dates/dates";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import { useUpdateUserMutation } from "../user-detail-layout/UserDetailLayout.generated";
import type { CreateUserFormValues } from "./createUserSchema";
import { useCreateUserMutation } from "./UserCreationDialog.generated";

/** `noDay` stands for one that isn't picked: null clears what is stored. */
const toEmployment = (
  { role, contract, worksite, joinedAt, leftAt }: CreateUserFormValues,
  noDay?: null,
) => {
  // An empty text gives undefined at creation, which JSON leaves out, so the day isn't sent at
  // all. "2024-03-01" is parsed by the given pattern in both cases.
  const toDay = (text: string) => (text ? parseDate(text, "YYYY-MM-DD") : noDay);
  return { role, contract, worksite, joinedAt: toDay(joinedAt), leftAt: toDay(leftAt) };
};

const toIdentity = ({ firstName, lastName, email }: CreateUserFormValues) => ({
  firstName,
  lastName,
  email,
});

/** Adds a member to the company, and leads to their page. */
export const useCreateUser = (companyId: string) => {
  const { t } = useTranslation("users", { keyPrefix: "createUserDialog" });
  const { track } = useTracking();
  const client = useApolloClient();
  const [create] = useCreateUserMutation();
  const [update] = useUpdateUserMutation();
  // The first function creates the member and returns the membership; the second uses that
  // membership's id to send changed values to the same member, not to create another.
  const draft = useDraftOnce(
    async (values: CreateUserFormValues) => {
      const input = { user: { create: toIdentity(values) }, ...toEmployment(values) };
      const { data } = await create({ variables: { companyId, input } });
      // An answer without this part counts as a failure. Throwing keeps the code below from
      // announcing a member who isn't there.
      if (!data?.companyMembershipCreate) throw new Error("The member was not created");
      return data.companyMembershipCreate.companyMembership;
    },
    async ({ id: companyMembershipId }, values) => {
      // The null is what tells a correction from a creation: a day that was sent first and emptied
      // since must be cleared on the server, not just left out.
      const input = { user: { update: toIdentity(values) }, ...toEmployment(values, null) };
      const { data } = await update({ variables: { companyMembershipId, input } });
      if (!data?.companyMembershipUpdate) throw new Error("The member was not corrected");
    },
  );

  return async (values: CreateUserFormValues) => {
    const { firstName, lastName } = values;
    // finally keeps the outcome of store: a failure is still thrown to the form once the lists are
    // dealt with, so the tracking and the notice below follow a success only.
    const { user } = await draft.store(values).finally(() =>
      // Also after a failure: the answer alone may have been lost.
      refetchShown(client, ["UsersList", "UsersOverview"]),
    );
    const userId = user.id;
    track("a_users_add-new-user_created", { user_id: userId });
    toast.success(
      <>
        <Translation
          i18nKey="users:createUserDialog.confirmation.label"
          values={{ firstName, lastName }}
        />{" "}
        <Link to="/admin/users/$userId/personal-data" params={{ userId }} className="underline">
          {`${t("confirmation.link")} ->`}
        </Link>
      </>,
    );
  };
};
