/*
 * Shows the question page for the company that the route's loader fetched.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { FaqPage } from "../../../../features/communication/question-box/FaqPage";

const QuestionBox = () => {
  // The page depends on the loader returning a company, because its id is read unchecked.
  const { company } = Route.useLoaderData();
  return <FaqPage companyId={company.id} />;
};

export const Route = createLazyFileRoute("/_authenticated-layout/home/faq/")({
  component: QuestionBox,
});
