// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { sorewardsOnboardingSchema } from "./sorewardsOnboardingSchema";
import { useCardPlatform } from "./useCardPlatform";

const url = "https://card.example/login/secret";

const setUp = () => {
  const opened = { closed: false, opener: window, close: vi.fn(), location: { replace: vi.fn() } };
  vi.spyOn(window, "open").mockReturnValue(opened as never);
  const send = vi.fn(
    () =>
      new Observable<ApolloLink.Result>((observer) => {
        observer.next({
          data: {
            sorewardsUserGenerateLoginUrl: {
              __typename: "SorewardsUserGenerateLoginUrlOutput",
              url,
            },
          },
        });
        observer.complete();
      }),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(send) });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useCardPlatform("user-1"), { wrapper });
  return { opened, send, client, open: result.current.open };
};

test("two quick presses ask for one login address, which nothing keeps", async () => {
  const { opened, send, client, open } = setUp();
  await act(() => Promise.all([open(), open()]));
  expect(window.open).toHaveBeenCalledOnce();
  expect(send).toHaveBeenCalledOnce();
  expect(opened.location.replace).toHaveBeenCalledWith(url);
  expect(opened.opener).toBeNull();
  expect(JSON.stringify(client.cache.extract())).not.toContain("secret");
});

test("a refused onboarding closes the window, and asks for no address", async () => {
  const { opened, send, open } = setUp();
  await act(() => open(Promise.reject(new Error("refused"))));
  expect(opened.close).toHaveBeenCalledOnce();
  expect(send).not.toHaveBeenCalled();
});

const schema = sorewardsOnboardingSchema(((key: string) => key) as never);
const valid = {
  civility: "",
  email: "camille@lumen.example",
  firstName: "Camille",
  lastName: "Rousseau",
  address1: "3 quai Rambaud",
  zip: "69002",
  city: "Lyon",
  country: "FR",
  mobilePhoneNumber: "+33612345678",
  birthDate: "1990-04-12",
  tos: true,
};
const typeError = "forms:fields.phoneNumberMobile.errors.typeError";

test.each([
  ["nothing", {}, []],
  ["a fixed line", { mobilePhoneNumber: "+33478123456" }, [typeError]],
  ["no number", { mobilePhoneNumber: "" }, ["forms:errors.required", typeError]],
  ["terms never answered", { tos: null }, ["forms:errors.required"]],
  ["terms refused", { tos: false }, ["sorewards:onboardingForm.fields.tos.errors.isTrue"]],
  ["half a date", { birthDate: "12/04" }, ["forms:fields.birthDate.errors.typeError"]],
])("the card's partner is spared %s", (_fault, changes, messages) => {
  const { error } = schema.safeParse({ ...valid, ...changes });
  expect(error?.issues.map(({ message }) => message) ?? []).toEqual(messages);
});
