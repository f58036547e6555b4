/*
 * Lists one person's allowances in a card, either those in progress or those completed. The state
 * chosen by the tag is part of the query's variables, so each press of the tag asks the server for
 * the other list. What the query answers decides the card's body: a skeleton, an error with a
 * retry, an empty notice or the rows. The rows are cut to a short preview until the button below
 * them expands the list.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Divider } from "../../../ui/controls/Divider";
import { Tag } from "../../../ui/controls/Tag";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { useUserSubventionsQuery } from "./UserAllowancesTab.generated";
import { UserSubventionRow } from "./UserSubventionRow";
import { UserSubventionRowSkeleton } from "./UserSubventionRowSkeleton";

/** How many are shown before the others are asked for. */
const userSubventionsPreviewCount = 3;

/** What a person has been given, in progress or over. */
export const UserSubventionsList = ({ userId }: { userId: string }) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.subventions" });
  const [state, setState] = useState<"COMPLETED" | "PUBLISHED">("PUBLISHED");
  // Kept apart from the state filter: a list that was expanded stays expanded after a switch to
  // the other state.
  const [isExpanded, setIsExpanded] = useState(false);
  const { data, loading, error, refetch } = useUserSubventionsQuery({
    variables: {
      userId,
      filter: { states: [state] },
      sorter: [{ direction: "DESC", field: "endsAt" }],
    },
    // An allowance has one id for everyone: stored, one person's amounts would show as another's.
    fetchPolicy: "no-cache",
  });
  const subventions = data?.user?.subventions ?? [];
  const count = subventions.length;
  // One stem serves two texts: "filters.published" gives the tag its ".label" and the empty notice
  // its ".empty". The tag names the state now shown, not the one a press leads to.
  const filter = state === "PUBLISHED" ? "filters.published" : "filters.completed";

  // The order of the checks matters. While loading or after an error there may be no data, which
  // makes the count 0, so testing the count first would tell the reader that the person has no
  // allowances.
  const body = () => {
    if (loading) return <UserSubventionRowSkeleton />;
    if (error) return <QueryError size="small" onRetry={refetch} />;
    if (!count) return <EmptyState title={t("states.empty")} message={t(`${filter}.empty`)} />;
    // With five allowances, three rows show at first and five once expanded. With exactly three
    // the cut changes nothing, and the button below is left out.
    return subventions
      .slice(0, isExpanded ? count : userSubventionsPreviewCount)
      .map((subvention) => (
        <div key={subvention.id}>
          <UserSubventionRow subvention={subvention} />
          <Divider top={5} bottom={5} />
        </div>
      ));
  };

  return (
    <Card className="max-w-4xl">
      <div className="mb-6 flex flex-wrap items-center justify-between gap-3">
        <Text type="heading-3" as="h3">
          {t("subtitle")}
        </Text>
        <Tag
          iconRight="ChevronDownOutline"
          onClick={() => setState(state === "PUBLISHED" ? "COMPLETED" : "PUBLISHED")}
          className="min-h-8"
        >
          {t(`${filter}.label`)}
        </Tag>
      </div>
      {body()}
      {count > userSubventionsPreviewCount && (
        <div className="flex justify-center">
          <Button
            variant="stroke"
            color="neutral"
            aria-expanded={isExpanded}
            onClick={() => setIsExpanded(!isExpanded)}
          >
            {isExpanded ? t("filters.showLess") : t("filters.showMore", { count })}
          </Button>
        </div>
      )}
    </Card>
  );
};
