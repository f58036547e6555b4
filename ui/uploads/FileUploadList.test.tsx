// @vitest-environment happy-dom
import { ApolloProvider } from "@apollo/client/react";
import { cleanup, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import i18next from "i18next";
import { initReactI18next } from "react-i18next";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createGraphqlClient } from "../../core/graphql/client";
import common from "../../public/locales/en/common.json";
import { FileUploadList } from "./FileUploadList";
import type { UploadItem } from "./useUploadList";

// Set up before any test renders, with the interface's own English texts, since the tests find
// buttons and messages by their wording.
await i18next.use(initReactI18next).init({ lng: "en", resources: { en: { common } } });

/** What the outside answers: error codes of the next registrations, statuses of the next posts. */
let refusals: string[][] = [];
/**
 * One entry is used up by each post; once the queue is empty, every post succeeds with 204.
 */
let statuses: number[] = [];
/**
 * Counts granted registrations only, and numbers the ids: the second one granted in a test is
 * file-2, whatever became of the first.
 */
let registered = 0;
let posted: FormData[] = [];

/**
 * Answers the GraphQL client in place of the network. A queued refusal is used up first and leaves
 * the counter as it was.
 */
const register = async () => {
  const errors = refusals.shift()?.map((code) => ({ message: code, extensions: { code } }));
  if (errors) return Response.json({ data: { fileCreate: null }, errors });
  registered += 1;
  const fileCreate = {
    __typename: "FileCreateOutput",
    url: "https://storage.example/",
    fields: { policy: "p", key: "k" },
    file: { __typename: "File", id: `file-${registered}` },
  };
  return Response.json({ data: { fileCreate } });
};

/**
 * Takes the place of XMLHttpRequest: nothing is sent, the form is kept in posted, and the outcome
 * is told through events.
 */
class StorageRequest extends EventTarget {
  upload = new EventTarget();
  status = 0;
  responseText = "";
  open = vi.fn<() => void>();
  abort() {
    this.dispatchEvent(new Event("abort"));
  }
  /**
   * The load event waits for a later task, so listeners that are added right after send still hear
   * it.
   */
  send(form: FormData) {
    posted.push(form);
    // With ?? a queued 0 stays 0, while || would turn it into 204 and the request would end.
    this.status = statuses.shift() ?? 204;
    // 0 stands for an answer that never comes.
    if (this.status) setTimeout(() => this.dispatchEvent(new Event("load")));
  }
}

const maxSize = 64;
/**
 * Spaces fill the content up to the size, one byte each, so file("a.pdf", 65) is one byte above
 * maxSize. The start matters because the type check looks at the content too.
 */
const file = (name: string, size = 16, start = "%PDF-") =>
  new File([start.padEnd(size, " ")], name, { type: "application/pdf" });

const showList = () => {
  const onChange = vi.fn<(items: UploadItem[]) => void>();
  render(
    <ApolloProvider client={createGraphqlClient(register)}>
      <FileUploadList uploadType="DOCUMENT" maxSize={maxSize} maxFileCount={3} onChange={onChange}>
        Add files
      </FileUploadList>
    </ApolloProvider>,
  );
  // Undefined until the first report. It reads the last call anew each time, so it can be polled
  // inside waitFor.
  const ids = () => onChange.mock.lastCall?.[0].map(({ id }) => id);
  return { ids, onChange, input: screen.getByLabelText("Add files"), user: userEvent.setup() };
};

beforeEach(() => {
  // These are shared by all tests through register and StorageRequest; without the reset, ids
  // would not start at file-1 again.
  [refusals, statuses, posted, registered] = [[], [], [], 0];
  vi.stubGlobal("XMLHttpRequest", StorageRequest);
  vi.spyOn(console, "error").mockImplementation(() => {});
});
// Unmounting goes first, while the replaced request is still in place, so that no mounted list
// meets the real one.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test("stored files join the list, and the storage reads its own fields before the file", async () => {
  const { ids, input, user } = showList();
  // One that comes with its text isn't read out.
  const news = document.querySelector("[aria-live=polite]");
  // At 64 bytes exact.pdf sits on the limit itself, which is still allowed.
  await user.upload(input, [file("exact.pdf", maxSize), file("other.pdf")]);
  await waitFor(() => expect(ids()).toEqual(["file-1", "file-2"]));
  expect(news?.textContent).toBe("File added: exact.pdfFile added: other.pdf");
  expect(Array.from(posted[0]?.keys() ?? [])).toEqual(["policy", "key", "file"]);

  await user.click(screen.getByRole("button", { name: "Remove exact.pdf" }));
  expect(ids()).toEqual(["file-2"]);
});

test.each([
  ["too large", file("a.pdf", maxSize + 1), "Maximum file size exceeded"],
  ["not what its name says", file("a.pdf", 16, "<script>"), "Invalid file format"],
])("a file that is %s is refused without a request", async (_case, wrong, message) => {
  const { onChange, input, user } = showList();
  await user.upload(input, wrong);
  await screen.findByText(message);
  // Size and content are both checked ahead of the registration, so the counter has not moved.
  expect(registered).toBe(0);
  expect(onChange).not.toHaveBeenCalled();
});

test.each([
  [["validation-error", "other"], "Invalid file format"],
  [["other", "validation-error"], "An unexpected error occurred"],
])("of the errors %j the first decides the message", async (codes, message) => {
  // One inner array answers one request, here with both errors at once.
  refusals = [codes];
  const { input, user } = showList();
  await user.upload(input, file("a.pdf"));
  expect(await screen.findByRole("alert")).toHaveProperty("textContent", message);
});

test("a file that the storage refuses is not attached, and can be sent again", async () => {
  statuses = [403];
  const { ids, onChange, input, user } = showList();
  await user.upload(input, file("a.pdf"));
  await screen.findByText("An unexpected error occurred");
  expect(onChange).not.toHaveBeenCalled();

  await user.click(screen.getByRole("button", { name: "Try again: a.pdf" }));
  // Trying again registers anew: file-1 went to the attempt that the storage refused, so the
  // stored file is file-2.
  await waitFor(() => expect(ids()).toEqual(["file-2"]));
});

test("a file removed on its way never joins, and makes room for another", async () => {
  // Three posts stay open for good; the fourth finds the queue empty, gets 204 and is stored as
  // file-4.
  statuses = [0, 0, 0];
  const { ids, input, user } = showList();
  await user.upload(input, [file("a.pdf"), file("b.pdf"), file("c.pdf")]);
  await waitFor(() => expect(posted).toHaveLength(3));
  // Files on their way take up room as well, so three of them close the input before any is
  // stored.
  expect(input).toHaveProperty("disabled", true);

  await user.click(screen.getByRole("button", { name: "Remove b.pdf" }));
  await user.upload(input, file("d.pdf"));
  await waitFor(() => expect(ids()).toEqual(["file-4"]));
});
