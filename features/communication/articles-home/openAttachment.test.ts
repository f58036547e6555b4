// @vitest-environment happy-dom
import { expect, test, vi } from "vitest";
import { toast } from "../../../core/notices/toasts";
import { openAttachment } from "./openAttachment";

const url = "https://files.example/plan.pdf";

// Each row gives the url, the status its storage answers with, and the address the tab should end
// at; undefined means a toast instead. The last row answers 200, so only its address can be what
// stops it.
test.each([
  ["is there", url, 200, url],
  ["can't be looked for", url, undefined, url],
  ["is gone", url, 404, undefined],
  ["has no web address", "javascript:alert(1)", 200, undefined],
])(
  "where the server finds documents alone, an attachment that %s",
  async (_what, address, status, expected) => {
    // The 404 for resolve makes findSaved fall back to the attachment's own url. Without a status
    // this throws, which isMissing counts as not missing.
    vi.stubGlobal("fetch", async (asked: string) => {
      if (asked.endsWith("/file/plan/resolve")) return Response.json({}, { status: 404 });
      if (!status) throw new TypeError("Failed to fetch");
      return new Response(null, { status });
    });
    const replace = vi.fn();
    vi.spyOn(window, "open").mockReturnValue({ location: { replace }, close() {} } as never);
    const tell = vi.spyOn(toast, "error").mockClear();
    await openAttachment({ id: "plan", url: address, mimetype: "application/pdf" });
    expect(replace.mock.calls).toEqual(expected ? [[expected]] : []);
    expect(tell).toHaveBeenCalledTimes(expected ? 0 : 1);
  },
);
