/*
 * Puts the success page of the question box at its own address, beside the form.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { FaqSuccessPage } from "../../../../features/communication/question-box/FaqSuccessPage";

export const Route = createLazyFileRoute("/_authenticated-layout/home/faq/success")({
  component: FaqSuccessPage,
});
