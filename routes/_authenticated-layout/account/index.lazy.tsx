/*
 * Spreads the loader's result into the page as props, so what the loader returns must fit them.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PersonalInfoPage } from "../../../features/account/account-layout/PersonalInfoPage";

const AccountInfo = () => <PersonalInfoPage {...Route.useLoaderData()} />;

export const Route = createLazyFileRoute("/_authenticated-layout/account/")({
  component: AccountInfo,
});
