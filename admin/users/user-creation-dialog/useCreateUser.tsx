import { useApolloClient } from "@apollo/client/react";
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { parseDate } from "../../../core/dates/dates";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import type { CreateUserFormValues } from "./createUserSchema";
import { useCreateUserMutation } from "./UserCreationDialog.generated";

const toDay = (text: string) => (text ? { day: parseDate(text, "YYYY-MM-DD") } : undefined);

/** Adds a member to the company, and leads to their page. */
export const useCreateUser = (companyId: string) => {
  const { t } = useTranslation("users", { keyPrefix: "createUserDialog" });
  const { track } = useTracking();
  const client = useApolloClient();
  const [create] = useCreateUserMutation();

  return async (values: CreateUserFormValues) => {
    const { firstName, lastName, email, role, contract, worksite } = values;
    const joinedAt = toDay(values.joinedAt);
    const leftAt = toDay(values.leftAt);
    const { data } = await create({
      variables: {
        companyId,
        input: {
          role,
          user: { create: { firstName, lastName, email } },
          contract,
          worksite,
          ...(joinedAt && { joinedAt: joinedAt.day }),
          ...(leftAt && { leftAt: leftAt.day }),
        },
      },
    });
    const userId = data?.companyMembershipCreate?.companyMembership.user.id;
    if (!userId) throw new Error("The member was not created");
    track("a_users_add-new-user_created", { user_id: userId });
    refetchShown(client, ["UsersList", "UsersOverview"]);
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
