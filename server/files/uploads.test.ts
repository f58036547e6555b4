/*
 * Runs uploads end to end: register by mutation, post the bytes with the returned fields, then
 * read the file's address. The cases separate what is refused at registration from what is refused
 * once the bytes arrive, and check who may read a stored file. Each call of start makes its own
 * app, so no test sees another's files; the helpers it returns share that app.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

/**
 * Eight bytes of PNG signature and three of filler, 11 in all; enough for the content check,
 * though no real image.
 */
const png = new Uint8Array([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 1, 2, 3]);

const start = async (account = "employee") => {
  const app = createApp();
  const { ask, headers } = await visit(app, account);

  // Gives both the answer and the first error's code, so that a test can expect a refusal without
  // catching anything.
  const register = async (fileName: string, mimetype: string, size: number, type = "DOCUMENT") => {
    const input = { fileName, mimetype, size, type };
    const { data, errors } = await ask(
      "mutation ($input: FileCreateInput!) { fileCreate(input: $input) { url fields file { id url } } }",
      { input },
    );
    return { answer: data?.fileCreate as Registered | null, code: errors?.[0]?.extensions.code };
  };
  // The post carries none of the account's headers: the registered fields alone tie it to its
  // registration.
  const send = (
    fields: Record<string, string>,
    bytes: Uint8Array<ArrayBuffer>,
    fileName: string,
  ) => {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    body.append("file", new File([bytes], fileName));
    return app.request("/api/storage", { method: "POST", body });
  };
  // Only the path is kept, because app.request calls the app directly and needs no host.
  const read = (url: string) => app.request(new URL(url).pathname, { headers });
  return { app, ask, register, send, read };
};

interface Registered {
  url: string;
  fields: Record<string, string>;
  file: { id: string; url: string };
}

/**
 * Narrows the answer for the type checker, and stops a test at the registration instead of at a
 * later, less telling line.
 */
const registered = (answer: Registered | null) => {
  if (!answer) throw new Error("The upload was not registered");
  return answer;
};

test("a file is registered, stored once and served back, to its company only", async () => {
  const { app, register, send, read } = await start();
  const { fields, file } = registered(
    (await register("Plan été.png", "image/png", png.length)).answer,
  );
  // The address is known from registration on, but finds nothing until the bytes are stored.
  expect((await read(file.url)).status).toBe(404);

  expect((await send(fields, png, "Plan été.png")).status).toBe(204);
  const served = await read(file.url);
  expect(new Uint8Array(await served.arrayBuffer())).toEqual(png);
  expect(served.headers.get("content-type")).toBe("image/png");
  expect(served.headers.get("x-content-type-options")).toBe("nosniff");

  // The first post used up the token, so the same fields don't work again.
  expect((await send(fields, png, "Plan été.png")).status).toBe(403);
  const other = await visit(app, "other-company");
  expect((await app.request(new URL(file.url).pathname, other)).status).toBe(404);
});

// The file is uploaded by the employee account and then read by others; the numbers are the
// statuses they should get.
test.each([
  ["DOCUMENT", { new: 200, suspended: 404, admin: 200 }],
  ["EXPORT_USERS", { new: 404, suspended: 404, admin: 200 }],
])("a file of type %s is for those whom it concerns", async (type, readers) => {
  const { app, register, send } = await start();
  const { fields, file } = registered(
    (await register("a.png", "image/png", png.length, type)).answer,
  );
  await send(fields, png, "a.png");
  for (const [account, status] of Object.entries(readers)) {
    const { headers } = await visit(app, account);
    expect((await app.request(new URL(file.url).pathname, { headers })).status).toBe(status);
  }
});

test.each([
  ["employee", "company/role-admin-required"],
  ["admin", undefined],
])("what visitors see of a company, its logo: %s", async (account, code) => {
  // Registration alone is enough here, as the role is checked before the upload is registered.
  const { register } = await start(account);
  expect((await register("logo.png", "image/png", png.length, "COMPANY_LOGO")).code).toBe(code);
});

// The last case claims 2 ** 30 bytes, 1024 MB against a limit of 50 MB; the size is only stated,
// so no such file has to be made.
test.each([
  ["an unknown type", "virus.exe", "application/x-msdownload", 10, "validation-error"],
  ["a name that hides the type", "page.png", "text/html", 10, "validation-error"],
  ["too much", "film.mp4", "video/mp4", 2 ** 30, "file/payload-too-large"],
])("%s is refused before anything is sent", async (_what, name, type, size, code) => {
  const { register } = await start();
  expect(await register(name, type, size)).toEqual({ answer: null, code });
});

// Both pass registration and fail at the post, with different statuses for wrong content and for
// too many bytes.
test.each([
  ["other content than its name says", new TextEncoder().encode("<script>//"), 400],
  ["more than was registered", new Uint8Array([...png, 4]), 413],
])("%s is not stored", async (_what, bytes, status) => {
  const { register, send, read } = await start();
  // The script's 10 bytes are registered as 10, so only its content is wrong; the 12 bytes of the
  // other case are registered as 11, one too few.
  const size = Math.min(bytes.length, png.length);
  const { fields, file } = registered((await register("a.png", "image/png", size)).answer);
  expect((await send(fields, bytes, "a.png")).status).toBe(status);
  expect((await read(file.url)).status).toBe(404);
});

const oldOffice = Buffer.from([0xd0, 0xcf, 0x11, 0xe0, 0xa1, 0xb1, 0x1a, 0xe1]);
/**
 * Begins just like the old document, so the name in UTF-16 after it is all that tells the two
 * apart.
 */
const locked = Buffer.concat([oldOffice, Buffer.from("EncryptedPackage", "utf16le")]);
test.each([
  ["a document with a password", "a.docx", locked, 204],
  ["an old document named as a new one", "a.docx", oldOffice, 400],
  ["rich text from a word processor", "a.doc", Buffer.from("{\\rtf1}"), 204],
])("%s", async (_what, name, content, status) => {
  const { register, send } = await start();
  // The MIME type is sent empty, so the type has to be accepted by the file's name.
  const { fields } = registered((await register(name, "", content.length)).answer);
  expect((await send(fields, new Uint8Array(content), name)).status).toBe(status);
});

test("a drawing that could run scripts is only downloaded", async () => {
  const { register, send, read } = await start();
  const svg = new TextEncoder().encode("<svg xmlns='http://www.w3.org/2000/svg'><script/></svg>");
  const { fields, file } = registered(
    (await register("a.svg", "image/svg+xml", svg.length)).answer,
  );
  await send(fields, svg, "a.svg");
  // As an attachment the drawing is saved by the browser, not opened as a page where its script
  // would run.
  expect((await read(file.url)).headers.get("content-disposition")).toMatch(/^attachment/);
});

test("an attachment is for the audience of what it comes with, while that is there", async () => {
  const { app, ask, register, send, read } = await start("admin");
  const { fields, file } = registered(
    (await register("Plan.png", "image/png", png.length, "ARTICLE_ATTACHMENT")).answer,
  );
  await send(fields, png, "Plan.png");
  // The article below selects the first of these readers and not the second.
  const readers = [await visit(app, "employee"), await visit(app, "new")];
  const seen = () =>
    Promise.all(
      readers.map(async (reader) => (await app.request(new URL(file.url).pathname, reader)).status),
    );
  // Stored but not yet attached to anything, the file is hidden from both.
  expect(await seen()).toEqual([404, 404]);

  const { data } = await ask(
    `mutation ($input: ArticleAddInput!) { articleAdd(input: $input) { article { id } } }`,
    {
      input: {
        title: "Plan",
        contentHTML: "<p>Plan</p>",
        attachmentIds: [file.id],
        selectionMode: "MANUAL",
        usersArgsFilter: { search: "employee@demo.example" },
      },
    },
  );
  const { articleAdd } = data as { articleAdd: { article: { id: string } } };
  expect(await seen()).toEqual([200, 404]);
  await ask(`mutation ($id: ID!) { articleDelete(articleId: $id) { article { id } } }`, {
    id: articleAdd.article.id,
  });
  // With the article deleted the employee loses the file again, while the admin who uploaded it
  // can still read it.
  expect(await seen()).toEqual([404, 404]);
  expect((await read(file.url)).status).toBe(200);
});
