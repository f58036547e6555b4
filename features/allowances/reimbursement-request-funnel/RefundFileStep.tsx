/*
 * Gathers the invoices and offers to send the request. The funnel keeps it mounted but hidden
 * during the earlier steps, so uploads go on after a step back; the files that the list reports go
 * to the reducer with ADD_FILES and come back through state. Sending itself is the parent's:
 * onSend starts it and loading tells that it runs.
 */
import { useState, type Dispatch } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { SeeMoreCollapsible } from "../../../ui/collapsibles/SeeMoreCollapsible";
import { Button } from "../../../ui/controls/Button";
import { pin } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { FileUploadList } from "../../../ui/uploads/FileUploadList";
import type {
  ReimbursementFunnelAction,
  ReimbursementFunnelState,
} from "./reimbursementFunnelReducer";
import { StepBackButton } from "./StepBackButton";
import { StepTitle } from "./StepTitle";

/**
 * Given to the list as its limit and to the texts; at 5 files the underlined words about dropping
 * lose their link colour.
 */
const maxFiles = 5;
/**
 * The list takes it in bytes, 5 times 1024 times 1024 or 5242880; the messages show the plain 5.
 */
const megabytes = 5;

/**
 * The allowance's own rules, folded to two lines; whitespace-pre-line keeps the line breaks they
 * were written with.
 */
const ReimbursementPolicy = ({ text }: { text: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundFileStep" });
  const { t: common } = useTranslation("common");
  return (
    <section className="rounded-xl bg-neutral-lightest p-4">
      <div className="mb-1 flex items-center justify-between gap-3">
        <Text type="subtitle" as="h3" bold>
          {t("reimbursementPolicy")}
        </Text>
        <img src={pin} alt="infos" className="size-5" />
      </div>
      <SeeMoreCollapsible
        // Two lines.
        height="3rem"
        labelClosed={common("buttons.seeMore")}
        buttonProps={{ variant: "ghost", fluid: true, size: "small" }}
      >
        <Text className="wrap-anywhere whitespace-pre-line">{text}</Text>
      </SeeMoreCollapsible>
    </section>
  );
};

interface RefundFileStepProps {
  state: ReimbursementFunnelState;
  dispatch: Dispatch<ReimbursementFunnelAction>;
  /** Sends the request. */
  onSend: () => void;
  /**
   * While true, going back does nothing and the file list is inert, so the files and the step stay
   * as they were when sending began.
   */
  loading: boolean;
}

/** Step 3: the invoices. */
export const RefundFileStep = ({ state, dispatch, onSend, loading }: RefundFileStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundFileStep" });
  // Set by the list; the send button waits for it, else a file still on its way could be left out
  // of the request.
  const [isUploading, setIsUploading] = useState(false);
  const { advantage, files, currentStep } = state;
  // Null or empty text shows no policy block.
  const policy = advantage?.node.reimbursementPolicy;

  // Title and back button are left out while another step is on screen with its own. Back
  // dispatches SET_ADVANTAGE with the allowance already chosen, the same action that ends step 1.
  return (
    <>
      {currentStep === "file" && (
        <div className="flex flex-col gap-2">
          <StepBackButton
            onClick={() => {
              // What is being sent can't be changed any more.
              if (advantage && !loading) dispatch({ type: "SET_ADVANTAGE", advantage });
            }}
          >
            {t("goBack")}
          </StepBackButton>
          <StepTitle>{t("title")} (3/3)</StepTitle>
        </div>
      )}
      {policy && <ReimbursementPolicy text={policy} />}
      <div>
        <Text bold>{t("itemList.title")}</Text>
        <ul className="mt-1 list-disc pl-5">
          {["address", "name", "date", "euro"].map((item) => (
            <li key={item}>{t(`itemList.${item}`)}</li>
          ))}
        </ul>
      </div>
      {/* Held, not disabled: without the room for more files, the button below would move. */}
      <div inert={loading} className="flex flex-col gap-2">
        <Text bold>
          <Translation
            i18nKey="translation:RefundFileStep.addItem"
            components={{ 1: <span className="text-error" /> }}
          />
        </Text>
        <FileUploadList
          uploadType="SUBVENTION_REIMBURSEMENT_PROOF"
          maxFileCount={maxFiles}
          maxSize={megabytes * 1024 * 1024}
          maxSizeErrorLabel={t("error.size", { sizeMax: megabytes })}
          accept="image/png, image/jpeg, application/pdf"
          defaultValue={files}
          onChange={(items) => dispatch({ type: "ADD_FILES", files: items })}
          onUploadingChange={setIsUploading}
          info={t("filesInfo", {
            count: maxFiles,
            sizeMax: megabytes,
            fileTypes: ".png, .jpg, .jpeg, .pdf",
          })}
        >
          <Translation
            i18nKey="translation:RefundFileStep.dragAndDrop"
            components={{
              1: (
                <span
                  className={cn(
                    "underline underline-offset-2",
                    files.length < maxFiles && "text-primary-dark",
                  )}
                />
              ),
            }}
          />
        </FileUploadList>
      </div>
      <Button fluid disabled={!files.length || isUploading} loading={loading} onClick={onSend}>
        {t("validate")}
      </Button>
    </>
  );
};
