import type { ReactNode } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { FormField } from "../../../ui/forms/FormField";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { CampaignsAsyncSelect } from "../category-pickers/CampaignsAsyncSelect";
import { SubCategoryChips } from "../category-pickers/SubCategoryChips";
import { SubventionCategoryPicker } from "../category-pickers/SubventionCategoryPicker";
import { SubventionChip } from "../category-pickers/SubventionChip";
import { useSubventionSubCategories } from "../category-pickers/useSubventionSubCategories";
import { StepCard } from "../funnel-frame/StepCard";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import type { SubventionTargetValues } from "./subventionTargetSchema";

const Label = ({ children, optional }: { children: ReactNode; optional: string }) => (
  <Text bold>
    {children} <span className="font-normal text-neutral-medium">{optional}</span>
  </Text>
);

const changed = { shouldDirty: true };

/** On what an allowance can be spent in the shop. Without a choice, on everything. */
export const InAppTarget = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTargetStep" });
  const {
    state: { subvention },
  } = useSubventionFunnelState();
  const { control, setValue, trigger } = useFormContext<SubventionTargetValues>();
  const [categoryId, subCategoriesIds, campaigns, campaignText] = useWatch({
    control,
    name: ["categoryId", "subCategoriesIds", "campaigns", "campaignText"],
  });
  const schema = subvention?.subventionSchema;
  // A scheme without categories sets no limit.
  const subventionSchemaId = schema?.categoriesPagination.totalCount ? schema.id : undefined;
  const { subCategories, loading, error, refetch } = useSubventionSubCategories(
    subventionSchemaId,
    categoryId,
  );

  const chooseCategory = (id: string) => {
    if (id === categoryId) return setValue("categoryId", "", changed);
    setValue("subCategoriesIds", [], changed);
    setValue("campaigns", [], changed);
    return setValue("categoryId", id, changed);
  };
  const toggleSubCategory = (id: string) => {
    setValue("campaigns", [], changed);
    setValue(
      "subCategoriesIds",
      subCategoriesIds.includes(id)
        ? subCategoriesIds.filter((other) => other !== id)
        : [id, ...subCategoriesIds],
      changed,
    );
  };

  const typeCampaign = (text: string) => {
    setValue("campaignText", text, changed);
    if (!text) void trigger("campaigns");
  };

  return (
    <StepCard
      heading={t("step.label")}
      info={<Translation i18nKey="translation:SubventionTargetStep.step.nimoInfoBox" />}
    >
      <Label optional={t("category.optional")}>{t("category.label")}</Label>
      <SubventionCategoryPicker
        aria-label={t("category.label")}
        subventionSchemaId={subventionSchemaId}
        selectedCategoryId={categoryId}
        onCategoryClick={chooseCategory}
      />
      {categoryId && (loading || error || subCategories.length > 0) && (
        <div className="flex flex-col gap-4 border-t border-neutral-lighter pt-6">
          {loading && <Loader />}
          {error && <QueryError size="small" onRetry={refetch} />}
          {subCategories.length > 0 && (
            <>
              <Label optional={t("subcategory.optional")}>{t("subcategory.label")}</Label>
              <SubCategoryChips
                value={subCategoriesIds}
                onChange={toggleSubCategory}
                subCategories={subCategories}
              />
            </>
          )}
        </div>
      )}
      {categoryId && (
        <div className="flex flex-col gap-4 border-t border-neutral-lighter pt-6">
          <FormField
            name="campaigns"
            label={
              <>
                {t("campaign.label")}{" "}
                <span className="font-normal text-neutral-medium">{t("campaign.optional")}</span>
              </>
            }
            className="md:w-1/2"
          >
            <CampaignsAsyncSelect
              text={campaignText}
              onTextChange={typeCampaign}
              filter={{
                ...(subventionSchemaId && { subventionSchemaId }),
                offers: {
                  SOME: {
                    status: { is: "PUBLISHED" },
                    type: { in: ["GIFT_CARD", "TICKET"] },
                    categories: {
                      SOME: {
                        id: { in: subCategoriesIds.length ? subCategoriesIds : [categoryId] },
                      },
                    },
                  },
                },
              }}
            />
          </FormField>
          {campaigns.length > 0 && (
            <div className="flex flex-wrap gap-3">
              {campaigns.map(({ value, label, brand }) => (
                <SubventionChip
                  key={value}
                  selected
                  label={label}
                  image={brand.logo}
                  onClick={() =>
                    setValue(
                      "campaigns",
                      campaigns.filter((other) => other.value !== value),
                      changed,
                    )
                  }
                />
              ))}
            </div>
          )}
        </div>
      )}
    </StepCard>
  );
};
