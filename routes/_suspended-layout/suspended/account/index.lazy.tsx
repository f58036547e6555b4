/*
 * Shows the personal details of a suspended account.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PersonalInfoPage } from "../../../../features/account/account-layout/PersonalInfoPage";

/**
 * Each key the loader returns becomes a prop, so the loader's shape must fit the page.
 */
const AccountInfo = () => <PersonalInfoPage {...Route.useLoaderData()} />;

export const Route = createLazyFileRoute("/_suspended-layout/suspended/account/")({
  component: AccountInfo,
});
