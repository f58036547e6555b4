import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import type { BoundProps, ValueControl } from "../../../ui/forms/binding";
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import { SearchSelect } from "../../../ui/forms/inputs/select/SearchSelect";
import { contentOptionLoaders } from "./loadContentOptions";

interface ContentTargetFieldProps extends ValueControl<SelectOption>, Partial<BoundProps> {
  contentType: NewsletterContentType | "";
}

export const noTarget: SelectOption = { label: "", value: "" };

/** Chooses one content of a kind. */
export const ContentTargetField = ({
  contentType,
  value,
  onChange,
  ...props
}: ContentTargetFieldProps) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.newsletterFormContentSelectorModal",
  });
  const client = useApolloClient();
  return (
    <SearchSelect
      {...props}
      // The menu of one kind never shows what was loaded for another.
      key={contentType}
      value={value?.value ? value : null}
      onChange={(option) => onChange?.(option ?? noTarget)}
      loadMore={async (search) => ({
        options: contentType ? await contentOptionLoaders[contentType](client, search) : [],
      })}
      loadErrorText={t("error")}
      emptyText={t("chooseContent.placeholder")}
    />
  );
};
ContentTargetField.bindsValue = true as const;
