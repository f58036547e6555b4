import { Translation } from "../../../ui/text/Translation";

interface NoRequestsProps {
  view: "AdminBeneficiaryProofsView" | "AdminUsersProofsView";
  isFiltered: boolean;
  onReset: () => void;
}

export const NoRequests = ({ view, isFiltered, onReset }: NoRequestsProps) => (
  <Translation
    i18nKey={`adminUsers:views.${view}.${isFiltered ? "resetFilters" : "placeholder"}`}
    components={{
      action: (
        <button
          type="button"
          className="min-h-6 font-semibold text-primary-dark underline underline-offset-2"
          onClick={onReset}
        />
      ),
    }}
  />
);
