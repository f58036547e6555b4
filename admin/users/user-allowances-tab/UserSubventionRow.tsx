import { Link } from "@tanstack/react-router";
import { cn } from "../../../ui/cn";
import { TwistedStar } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { UserSubvention } from "./SubventionConsumptionCalculator";
import { UserSubventionUsage } from "./UserSubventionUsage";

/** One allowance of a person: until when it serves, and what is left of it. */
export const UserSubventionRow = ({ subvention }: { subvention: UserSubvention }) => {
  const { id, name, icon, endsAt, state } = subvention;
  const isInactive = state !== "PUBLISHED";
  return (
    <div className="flex flex-col gap-3 sm:flex-row sm:items-center sm:justify-between sm:gap-6">
      <div className="flex min-w-0 items-center gap-4">
        <img
          src={icon?.file.url || TwistedStar}
          alt=""
          className={cn("size-12 shrink-0 object-contain", isInactive && "opacity-50")}
        />
        <div className="min-w-0">
          <Link
            to="/admin/subventions/detail/$subventionId"
            params={{ subventionId: id }}
            target="_blank"
            rel="noopener"
            className="text-subtitle font-semibold text-primary-dark underline underline-offset-2 wrap-anywhere"
          >
            {name}
          </Link>
          {endsAt && (
            <Text className={isInactive ? "text-neutral-medium" : "text-neutral-dark"}>
              <Translation
                i18nKey={`users:userProfile.sections.subventions.row.${isInactive ? "endedAt" : "endsAt"}`}
                values={{ date: endsAt }}
              />
            </Text>
          )}
        </div>
      </div>
      <UserSubventionUsage subvention={subvention} />
    </div>
  );
};
