/*
 * Works on a company's drive through GraphQL and HTTP, from the upload of a file to the archive of
 * a folder. Each test signs in through one helper, which gives it functions bound to the same app
 * and session. They build on one another: an upload gives a file id, which is imported into the
 * drive or a new folder. Those that return data expect no errors, so a test that wants a refusal
 * asks directly.
 */
import { unzipSync } from "fflate";
import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

/**
 * Makes a new app unless one is given, so that tests don't see each other's rows. Passing an app
 * lets a second account look at the same data.
 */
const start = async (account = "admin", app = createApp()) => {
  const { ask, headers } = await visit(app, account);
  const answer = async <Data>(query: string, variables?: object): Promise<Data> => {
    const { data, errors } = await ask(query, variables);
    expect(errors).toBeUndefined();
    return data as Data;
  };
  const get = (path: string) => app.request(path, { headers });

  // Takes two steps, as a browser would: the mutation registers the file and gives form fields,
  // then a form with those fields and the content goes to the storage. The id is returned only
  // once the storage has accepted it.
  const upload = async (fileName: string, text = "%PDF-1.4 test") => {
    // The length of the text equals its size in bytes only while it is plain ASCII, as the default
    // is.
    const input = { fileName, mimetype: "application/pdf", size: text.length, type: "DOCUMENT" };
    const { fileCreate } = await answer<{
      fileCreate: { fields: Record<string, string>; file: { id: string } };
    }>("mutation ($input: FileCreateInput!) { fileCreate(input: $input) { fields file { id } } }", {
      input,
    });
    const body = new FormData();
    for (const [name, value] of Object.entries(fileCreate.fields)) body.append(name, value);
    body.append("file", new File([text], fileName));
    expect((await app.request("/api/storage", { method: "POST", body })).status).toBe(204);
    return fileCreate.file.id;
  };
  const importInto = async (folderId: string, fileId: string, name?: string) =>
    (
      await answer<{ companyDocumentCreate: { companyDocument: { id: string } } }>(
        `mutation ($input: CompanyDocumentCreateInput!) {
          companyDocumentCreate(input: $input) { companyDocument { id } } }`,
        { input: { folderId, fileId, name } },
      )
    ).companyDocumentCreate.companyDocument.id;
  const newFolder = async (parentId: string, name: string) =>
    (
      await answer<{ companyFolderCreate: { companyFolder: { id: string } } }>(
        `mutation ($input: CompanyFolderCreateInput!) {
          companyFolderCreate(input: $input) { companyFolder { id } } }`,
        { input: { parentId, name } },
      )
    ).companyFolderCreate.companyFolder.id;
  // The root of the folders, which each company has from the start, so the tests make theirs below
  // it.
  const drive = (
    await answer<{ viewer: { company: { drive: { id: string } } } }>(
      "{ viewer { company { drive { id } } } }",
    )
  ).viewer.company.drive.id;
  return { app, ask, answer, get, upload, importInto, newFolder, drive };
};

/**
 * Asks for the parent too, so the deleted folder must still be able to tell where it was.
 */
const deleteFolder =
  "mutation ($id: ID!) { companyFolderDelete(companyFolderId: $id) { companyFolder { id parent { id } } } }";
const readFolder = "query ($id: ID!) { companyFolder(companyFolderId: $id) { id } }";

test("a file makes one document, and goes with its folder", async () => {
  const { ask, answer, get, upload, importInto, newFolder, drive } = await start();
  const outer = await newFolder(drive, "Projets");
  const inner = await newFolder(outer, "Nouveaux bureaux");
  const fileId = await upload("Plan.pdf");
  const documentId = await importInto(inner, fileId);
  // The second import of the same file must give the first document again, not another one.
  expect(await importInto(inner, fileId)).toBe(documentId);

  const link = await get(`/api/file/${fileId}/resolve`);
  const { url } = (await link.json()) as { url: string };
  // Kept to be tried again after the deletion. The link is a full address, while the app is asked
  // by path.
  const path = new URL(url).pathname;
  expect(await (await get(path)).text()).toBe("%PDF-1.4 test");

  const { companyFolderDelete } = await answer<Record<string, unknown>>(deleteFolder, {
    id: outer,
  });
  expect(companyFolderDelete).toEqual({ companyFolder: { id: outer, parent: { id: drive } } });
  // Only the outer folder was deleted by name, so this shows that the inner one went with it.
  expect((await ask(readFolder, { id: inner })).errors).toHaveLength(1);
  // Neither the link handed out earlier nor a request for a new one may work any longer.
  for (const gone of [path, `/api/file/${fileId}/resolve`])
    expect((await get(gone)).status).toBe(404);
});

test("the drive itself can't be deleted", async () => {
  const { ask, answer, drive } = await start();
  expect((await ask(deleteFolder, { id: drive })).errors).toHaveLength(1);
  // The refusal must also leave the drive in place.
  expect(await answer(readFolder, { id: drive })).toEqual({ companyFolder: { id: drive } });
});

test("a long folder tells all its ids, in the order of its pages", async () => {
  const { answer, upload, importInto, newFolder, drive } = await start();
  const folder = await newFolder(drive, "Long");
  // One after another, from 120.pdf down to 1.pdf, so that the order of creation differs from that
  // of the names.
  for (let left = 120; left > 0; left -= 1) await importInto(folder, await upload(`${left}.pdf`));
  const { companyFolder } = await answer<{
    companyFolder: Record<"all" | "page", { totalCount: number; nodes: { id: string }[] }>;
  }>(
    `query ($id: ID!) { companyFolder(companyFolderId: $id) {
      all: companyDocumentsPagination { totalCount nodes { id } }
      page: companyDocumentsPagination(take: 10, skip: 105, sorter: { createdAt: DESC }) { nodes { id } }
    } }`,
    { id: folder },
  );
  expect(companyFolder.all.nodes).toHaveLength(120);
  // Skipping 105 and taking 10 gives the places 105 to 114, which the slice cuts from the full
  // list. Documents made in the same millisecond have equal dates, so such ties must fall the same
  // way in both.
  expect(companyFolder.all.nodes.slice(105, 115)).toEqual(companyFolder.page.nodes);
});

test("a folder downloads as an archive that unpacks in its place, for administrators", async () => {
  const { app, get, upload, importInto, newFolder, drive } = await start();
  const folder = await newFolder(drive, "Envoi");
  // This name and the next one would lead out of the folder where the archive is unpacked if they
  // were used as paths.
  await newFolder(folder, "..");
  await importInto(folder, await upload("a.pdf"), "../../Bilan: été");
  await importInto(folder, await upload("b.pdf"), "Plan.pdf");
  await importInto(folder, await upload("c.pdf"), "plan.pdf");
  const path = `/api/company-drive/folder/${folder}/export`;

  const archive = unzipSync(new Uint8Array(await (await get(path)).arrayBuffer()));
  // Slashes and the colon come out as underscores, and the dots in front are gone. The first
  // document also gains the ending of its file, and "plan.pdf" gets a number because it differs
  // from "Plan.pdf" in case only. Both sides are sorted, as the order of entries doesn't matter.
  expect(Object.keys(archive).toSorted()).toEqual(
    ["Plan.pdf", "_/", "_.._Bilan_ été.pdf", "plan (2).pdf"].toSorted(),
  );
  // Both accounts sign in to the app that holds the folder. The employee is told that it is
  // forbidden, the other company that there is no such folder.
  for (const [account, status] of [
    ["employee", 403],
    ["other-company", 404],
  ] as const)
    expect((await (await start(account, app)).get(path)).status).toBe(status);
});
