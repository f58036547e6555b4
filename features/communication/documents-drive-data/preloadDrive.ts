import type { RouterContext } from "../../../frame/session/routerContext";

interface LoaderInput {
  context: Pick<RouterContext, "graphqlClient">;
  params: { folderId?: string };
}

/** Finds the company's drive while the code of its page is still on its way. */
export const preloadDrive = ({ context, params }: LoaderInput): void => {
  // The newest documents are found without it.
  if (params.folderId === "newest") return;
  void import("./DocumentsDriveData.generated")
    .then(({ CompanyDriveDocument }) =>
      context.graphqlClient.query({ query: CompanyDriveDocument }),
    )
    // The page asks again, and tells of the failure.
    .catch(() => {});
};
